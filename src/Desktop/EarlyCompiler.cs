using System.Reflection;
using System.Runtime.CompilerServices;
using Rovav.Engine;
using Rovav.Game;

namespace Rovav.Desktop;

/// <summary>
/// Compiles the game's code on a thread of its own while the logo is shown. Otherwise each method is compiled when it is
/// first called, and the first frame of every scene takes twice as long.
/// </summary>
public static class EarlyCompiler
{
    private const BindingFlags OwnMethods = BindingFlags.DeclaredOnly
        | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    public static void Start() =>
        new Thread(Compile) { Name = "early compiler", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    private static void Compile()
    {
        Type[] types = [.. typeof(Loop).Assembly.GetTypes(), .. typeof(GameProgram).Assembly.GetTypes()];
        foreach (var type in types.Where(type => !type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate))))
        {
            foreach (var method in type.GetMembers(OwnMethods).OfType<MethodBase>())
            {
                if (!method.IsAbstract && !method.ContainsGenericParameters)
                {
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
                }
            }
        }
    }
}
