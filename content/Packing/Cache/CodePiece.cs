using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Rovav.Engine;

namespace Rovav.Content.Packing.Cache;

/// <summary>What one member does: a method's body, a static field's initialiser, or a type's virtual methods.</summary>
internal sealed partial class CodePiece
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly ConcurrentDictionary<MemberInfo, CodePiece> Pieces = [];
    private static readonly ConcurrentDictionary<MemberInfo, string> Names = [];
    private static readonly ConcurrentDictionary<Type, Instruction[]> Initialisers = [];

    private readonly List<MemberInfo> _uses = [];
    private readonly List<string> _texts = [];

    private CodePiece(MemberInfo member)
    {
        var code = new StringBuilder(NameOf(member));
        foreach (var instruction in InstructionsOf(member))
        {
            code.Append(' ').Append(instruction.Code.Value).Append(':').Append(Note(instruction));
        }
        if (member is Type type)
        {
            code.AppendJoin(',', type.IsEnum ? type.GetEnumNames() : []);
            _uses.AddRange(type.GetMethods(Declared).Where(method => method.IsVirtual)
                .OrderBy(NameOf, StringComparer.Ordinal));
            Use(type.BaseType);
        }
        else
        {
            Use(member.DeclaringType);
        }
        Hash = SHA256.HashData(Encoding.UTF8.GetBytes(code.ToString()));
    }

    /// <summary>A hash of this member alone. Comments, and whatever else its file holds, don't count.</summary>
    public byte[] Hash { get; }

    public IReadOnlyList<MemberInfo> Uses => _uses;

    public IReadOnlyList<string> Texts => _texts;

    public static CodePiece Of(MemberInfo member) => Pieces.GetOrAdd(member, _ => new CodePiece(member));

    private static IEnumerable<Instruction> InstructionsOf(MemberInfo member) => member switch
    {
        MethodBase method => Instruction.Read(method),
        FieldInfo { IsStatic: true } field => InitialiserOf(field),
        _ => [],
    };

    /// <summary>
    /// The compiler joins the initialisers of a type's static fields into one method. Only the field's own stretch
    /// counts, so that a new font or material leaves the users of the others alone.
    /// </summary>
    private static Instruction[] InitialiserOf(FieldInfo field)
    {
        var type = field.DeclaringType!;
        var all = Initialisers.GetOrAdd(type,
            _ => type.TypeInitializer is { } method ? [.. Instruction.Read(method)] : []);
        if (type.IsGenericType || !type.Attributes.HasFlag(TypeAttributes.BeforeFieldInit))
        {
            return all;
        }
        int end = Array.FindIndex(all, step => step.Code == OpCodes.Stsfld && field.Equals(step.Operand));
        if (end < 0)
        {
            // A structure may be built in place, without the store that ends a stretch.
            return field.FieldType.IsValueType ? all : [];
        }
        int start = Array.FindLastIndex(
            all[..end], step => step.Code == OpCodes.Stsfld && ((FieldInfo)step.Operand).DeclaringType == type);
        return all[(start + 1)..end];
    }

    private string Note(Instruction instruction)
    {
        switch (instruction.Operand)
        {
            case string path when Path.IsPathRooted(path) && path.EndsWith(".cs", StringComparison.Ordinal):
                // The compiler writes the caller's file into the code, and each checkout has another folder.
                return Path.GetFileName(path);
            case string text:
                _texts.Add(text);
                return $"{text.Length}:{text}";
            case MemberInfo member:
                Use(member);
                if (instruction.Code == OpCodes.Ldtoken && member is Type { IsAbstract: true } kind && IsOurs(kind))
                {
                    UseDerived(kind);
                }
                return NameOf(member);
            default:
                return Convert.ToHexString((byte[])instruction.Operand);
        }
    }

    /// <summary>Code that takes the type of an abstract class may create whatever derives from it.</summary>
    private void UseDerived(Type kind)
    {
        if (kind.GetProperty("EqualityContract", Declared) is null)
        {
            _uses.AddRange(kind.Assembly.GetTypes()
                .Where(kind.IsAssignableFrom)
                .SelectMany(type => type.GetConstructors(Declared))
                .OrderBy(NameOf, StringComparer.Ordinal));
        }
    }

    private void Use(MemberInfo? member)
    {
        foreach (var argument in member is MethodInfo method ? method.GetGenericArguments() : [])
        {
            Use(argument);
        }
        if (member is not (null or Type { IsGenericParameter: true } or Type { HasElementType: true })
            && (member as Type ?? member.DeclaringType) is { IsArray: false } owner && IsOurs(owner))
        {
            // This gives the definition of a generic member.
            _uses.Add(member.Module.ResolveMember(member.MetadataToken)!);
        }
    }

    /// <summary>Of the engine, only plain functions such as the file formats take part in a drawing.</summary>
    private static bool IsOurs(Type type) => type.Assembly == typeof(PackedSprite).Assembly
        ? type is { IsAbstract: true, IsSealed: true } || type.DeclaringType is { } outer && IsOurs(outer)
        : type.Assembly.GetName().Name!.StartsWith("Rovav.", StringComparison.Ordinal);

    private static string NameOf(MemberInfo member) =>
        Names.GetOrAdd(member, _ => CompilerNumbers().Replace($"{member.DeclaringType} {member}", ""));

    /// <summary>
    /// The compiler numbers lambdas and their like by their place, and file-local types by their file's path.
    /// </summary>
    [GeneratedRegex(@"(?<=>[bd9]__|DisplayClass|\||AnonymousType|<)[\d_]+(?![\dA-F])|(?<=>F)[\dA-F]{64}")]
    private static partial Regex CompilerNumbers();
}
