using System.Reflection;
using System.Runtime.CompilerServices;
using Rovav.Engine;
using Rovav.Game;
using VELKModel;
using VELKRovav;

namespace Rovav.Desktop;

/// <summary>
/// Compiles the game's code on a thread of its own while the logo is shown. Otherwise each method is compiled when it
/// is first called, and the first frame of every scene takes twice as long. A machine's own code waits until the
/// machine is chosen, and is compiled while it loads.
/// </summary>
public static class EarlyCompiler
{
    private const BindingFlags OwnMethods = BindingFlags.DeclaredOnly
        | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The namespace of what all machines share. Each has its own, which holds its factory.</summary>
    private static readonly string Shared = typeof(ThemeController).Namespace!;

    private static readonly Lazy<HashSet<string>> Machines = new(() =>
    [
        .. GameTypes.Where(type => type.IsSubclassOf(typeof(RovavClasses)) && type.Namespace != Shared)
            .Select(type => type.Namespace!),
    ]);

    private static readonly HashSet<string> Chosen = [];

    private static Type[] GameTypes => typeof(GameProgram).Assembly.GetTypes();

    public static void Start()
    {
        CompileAside(() =>
        [
            .. typeof(Loop).Assembly.GetTypes(),
            .. GameTypes.Where(type => type.Namespace is null
                || (type.Namespace != Shared && !Machines.Value.Contains(type.Namespace))),
        ]);
        // Beside the rest, since the first press in the lobby may open a machine.
        CompileAside(() => GameTypes.Where(type => type.Namespace == Shared));
        ThemeManager.Chosen += CompileMachine;
    }

    private static void CompileMachine(Theme theme)
    {
        if (RovavClasses.BuildRovavClass(theme.PlayingName)?.GetType().Namespace is { } machine && Chosen.Add(machine))
        {
            CompileAside(() => GameTypes.Where(type => type.Namespace == machine));
        }
    }

    private static void CompileAside(Func<IEnumerable<Type>> findTypes) =>
        PatientThread.Start("early compiler", () =>
        {
            try
            {
                Compile(findTypes());
            }
            catch (Exception error)
            {
                // What is left is compiled when it is first called.
                Log.Warning($"The early compiler has stopped: {error}");
            }
        });

    private static void Compile(IEnumerable<Type> types)
    {
        foreach (var type in types.Where(type => !type.ContainsGenericParameters
            && !type.IsSubclassOf(typeof(Delegate))))
        {
            foreach (var method in type.GetMembers(OwnMethods).OfType<MethodBase>())
            {
                // To prepare an imported method would look up its library, which only some systems have.
                if ((method.Attributes & (MethodAttributes.Abstract | MethodAttributes.PinvokeImpl)) == 0
                    && !method.ContainsGenericParameters)
                {
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
                }
            }
        }
    }
}
