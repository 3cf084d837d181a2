/*
 * Runs DestroyedObjectCheck over one example class and expects reports on exactly the lines marked
 * wrong. The example rests on a destroyed object being no null reference: ?., ??= and "is null"
 * take it for a living one, while == null and OrNull() don't.
 */
namespace Rovav.Checks.Tests;

public sealed class DestroyedObjectTests
{
    /// <summary>
    /// Right after GameObject.Find the field may be read with ?., but not in a lambda or after a
    /// yield, when the object may be gone. Reads of _light, _child and _last stay unmarked: the
    /// first is set to null after Destroy, the second is never destroyed here, the third only in
    /// OnDestroy.
    /// </summary>
    private const string Code = """
        #nullable enable
        using System.Collections;
        using Rovav.Engine;

        public class Panel : Component
        {
            public static Panel? Raw { get; private set; }
            public static Panel? Open { get => field.OrNull(); private set; }
            private static GameObject? _layer;
            public static GameObject? Layer => _layer;

            private GameObject? _bar;
            private GameObject? _light;
            private GameObject? _child;
            private GameObject? _last;

            public void ReadStatics()
            {
                Raw?.Destroy();
                Raw?.ReadStatics(); // wrong
                Open?.ReadStatics();
                _layer.OrNull()?.SetAsLastSibling();
                _layer ??= new GameObject(); // wrong
                if (Layer is { } layer || _layer is null) { } // wrong
                if (_layer == null) { }
            }

            public void ShowBar()
            {
                _bar ??= new GameObject(); // wrong
                _bar = GameObject.Find("bar");
                _bar?.SetAsLastSibling();
                System.Action later = () => _bar?.SetAsLastSibling(); // wrong
                _light?.SetAsLastSibling();
                _child?.SetAsLastSibling();
                var last = _last ?? _bar.OrNull();
            }

            public IEnumerator Hide()
            {
                _bar = GameObject.Find("bar");
                yield return null;
                _bar?.SetAsLastSibling(); // wrong
                _bar?.Destroy();
                _light?.Destroy();
                _light = null;
            }

            protected override void OnDestroy() => _last.OrNull()?.Destroy();
        }
        """;

    [Fact]
    public Task Finds_reads_that_take_a_destroyed_object_for_a_living_one() =>
        MarkedCode.Check(new DestroyedObjectCheck(), Code);
}
