using System.Reflection;
using System.Security.Cryptography;

namespace Rovav.Content.Packing.Cache;

/// <summary>All of our compiled code that can run once some members do.</summary>
/// <param name="Hash">Changes when that code does, and is the same in every checkout.</param>
/// <param name="Texts">The strings in it.</param>
public sealed record ReachedCode(string Hash, IReadOnlySet<string> Texts, IReadOnlyList<MemberInfo> Members)
{
    public static ReachedCode From(params IEnumerable<MemberInfo> roots)
    {
        List<MemberInfo> members = [.. roots];
        var numbers = members.Index().ToDictionary(member => member.Item, member => member.Index);
        var texts = new HashSet<string>();
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        for (int i = 0; i < members.Count; i++)
        {
            var piece = CodePiece.Of(members[i]);
            hash.AppendData(piece.Hash);
            texts.UnionWith(piece.Texts);
            foreach (var used in piece.Uses)
            {
                if (numbers.TryAdd(used, members.Count))
                {
                    members.Add(used);
                }
                hash.AppendData(BitConverter.GetBytes(numbers[used]));
            }
        }
        return new ReachedCode(Convert.ToHexStringLower(hash.GetHashAndReset()), texts, members);
    }

    /// <summary>Whether a text is the name, or its beginning up to a hyphen, as in <c>$"die-{eyes}"</c>.</summary>
    public bool Names(string name) =>
        Texts.Contains(name)
            || name.Index().Any(letter => letter.Item == '-' && Texts.Contains(name[..(letter.Index + 1)]));
}
