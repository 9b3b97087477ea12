using System.Threading;
using SkiaSharp;

namespace Engine;

// The moment in which a screen opens: what it shows at first is painted before anybody sees it.
public partial class Gallery
{
    /// <summary>Frames in which a new screen comes to rest: until then it waits for each picture.</summary>
    const int Opening = 3;

    /// <summary>Screens that have just opened, and all that they need. What they show at first is found when they have come alive.</summary>
    readonly List<string> newScreens = [];
    readonly List<(Picture It, float Scale)> needs = [];
    bool isAwaited;

    /// <summary>The next frame, or this one, is the first of a new screen, and is shown whole.</summary>
    bool begins, isFirst;

    /// <summary>The frame in which the present screen opened.</summary>
    int opened;

    bool IsOpening => frames - opened < Opening;

    /// <summary>Notes what a scene will show.</summary>
    /// <param name="added">The game goes on behind it, and doesn't stand still for its pictures.</param>
    internal void Prepare(Belongings.Needs all, Scene scene, bool added = false)
    {
        if (PixelsPerUnit == 0) return;
        needed[scene] = all.Pictures;
        foreach (var (thing, scale) in all.Now.Concat(all.Later))
            if (thing is Picture picture && prints.TryGetValue(Key(picture, scale * Sharpness), out Print? known)) (known.LastScene, known.ExpectedBy, known.IsReplaced) = (scenes, null, false);
        if (World.Current.Camera.Surroundings is Picture around) PrepareSurroundings(around);
        ForgetEarlierScenes();
        needs.AddRange(all.Now.Where(it => it.Thing is Picture).Select(it => ((Picture)it.Thing, it.Scale)));
        newScreens.Add(scene.Name);
        isAwaited |= !added || IsOpening;
        Picture[] later = [.. all.Later.Select(it => it.Thing).OfType<Picture>()];
        if (later.Length > 0) Task.Run(() => Array.ForEach(later, Measure));
        foreach (Print print in Missing(all.Later.Select(it => (it.Thing, it.Scale * Sharpness)), scenes)) plan.AddFar(print);
    }

    /// <summary>
    /// Paints what new screens show at first, on all cores, and lets the rest come while the game goes on. At first one sees a quarter of all
    /// that a screen needs: each person in one pose, no panel, no button pressed.
    /// </summary>
    internal void PaintShown()
    {
        if (newScreens.Count == 0) return;
        var shown = new HashSet<Picture>();
        foreach (var (picture, scale) in new Painter(World.Current).Glance(window.Width, window.Height))
        {
            shown.Add(picture);
            Prepare(picture, scale, isAwaited);
        }
        foreach (var (picture, scale) in needs)
            if (!shown.Contains(picture) && Take(picture, scale * Sharpness) is { Pixels: 0 } print) plan.AddSoon(print);
        foreach (var (key, print) in prints.Where(it => it.Value.ExpectedBy is string screen && newScreens.Contains(screen)).ToArray()) Forget(key, print);      // it has made others
        needs.Clear();
        newScreens.Clear();
        (begins, isAwaited) = (isAwaited, false);
    }

    void PrepareSurroundings(Picture around)
    {
        var all = new SKSizeI(window.Width, window.Height);
        Vector2 screen = Camera.ScreenSize * PixelsPerUnit;
        if (!IsFilled(all, new SKSizeI((int)screen.X, (int)screen.Y))) Prepare(around, ScaleAround(around), waits: true);
    }

    /// <summary>Has it painted at once.</summary>
    void Prepare(Picture picture, float scale, bool waits)
    {
        Print print = Take(picture, scale);
        if (print.Pixels > 0) return;                                 // not yet, if it was expected and its turn hasn't come
        if (!waits)
        {
            print.ComesWithin(TimeSpan.Zero);
            return;
        }
        PaintedAtOpening?.Invoke(picture);
        Beside(print.Paint);
    }

    /// <summary>The scene waits for it.</summary>
    void Beside(Action work)
    {
        Interlocked.Increment(ref painting);
        ThreadPool.QueueUserWorkItem(_ =>
        {
            work();
            Interlocked.Decrement(ref painting);
        });
    }
}
