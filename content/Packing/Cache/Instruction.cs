/*
 * Turns the IL bytes of a compiled method into a lazy sequence of instructions. Read looks each
 * opcode up in a table built from OpCodes, asks OperandLength how far the operand reaches and
 * steps on by both sizes, so one wrong length would misread all that follows.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Rovav.Content.Packing.Cache;

/// <summary>One instruction of a compiled method.</summary>
/// <param name="Operand">A text, a member, or the bytes of any other operand.</param>
internal readonly record struct Instruction(OpCode Code, object Operand)
{
    private const byte TwoBytePrefix = 0xfe;

    private static readonly Dictionary<short, OpCode> Codes =
        typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    public static IEnumerable<Instruction> Read(MethodBase method)
    {
        // A method without a body, such as an abstract one, yields nothing.
        byte[] body = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        var typeArguments = method.DeclaringType!.GetGenericArguments();
        // Constructors don't support GetGenericArguments, so only generic methods are asked.
        var methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int place = 0; place < body.Length;)
        {
            // The bytes fe 01 become the short 0xfe01, the Value of ceq; any other first byte is a
            // whole code.
            var code =
                Codes[body[place] == TwoBytePrefix ? (short)(TwoBytePrefix << 8 | body[place + 1]) : body[place]];
            place += code.Size;
            int length = OperandLength(code, body, place);
            yield return new Instruction(code, code.OperandType switch
            {
                OperandType.InlineString => method.Module.ResolveString(BitConverter.ToInt32(body, place)),
                OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok
                    or OperandType.InlineType =>
                    method.Module.ResolveMember(BitConverter.ToInt32(body, place), typeArguments, methodArguments)!,
                _ => body[place..(place + length)],
            });
            place += length;
        }
    }

    /// <summary>
    /// A switch has a count, then four bytes per target: three targets take 4 + 4 * 3 = 16.
    /// </summary>
    private static int OperandLength(OpCode code, byte[] body, int place) => code.OperandType switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(body, place),
        _ => 4,
    };
}
