using Dravon.UI;
using Kelmo.Games.Generics;

namespace Kelmo.Games.GreetingCards;

/// <summary>
/// Takes a picture of the card as it is seen, square and without anything around it, and keeps it as "screenshot.png" in
/// the program's own folder, where the next card takes its place. A parent who comes through the gate gets a copy that stays. A test
/// or a tour has no such folder: there the picture is only taken.
/// </summary>
public abstract class CardPrinter : Component
{
    /// <summary>The card.</summary>
    public required SceneObject rectT;

    /// <summary>Lies over the card and shows the child what to do. It doesn't belong into the picture.</summary>
    public SceneObject? help;

    /// <summary>In pixels.</summary>
    public float width, height;

    /// <summary>The game plays its sounds itself.</summary>
    public required Action<AudioClip> Play { get; init; }

    /// <summary>The family has the card.</summary>
    public Action OnGiven { get; init; } = () => { };

    /// <summary>The last picture, as a PNG file.</summary>
    public byte[] Taken { get; private set; } = [];

    Area Card => Area.Of(rectT.Size * rectT.WorldScale, rectT.WorldPosition);

    /// <summary>The name of its files in the family's folder.</summary>
    static string Name => Texts.Get("card");

    /// <summary>The card as it is now, to be shown at once: a file would take longer.</summary>
    public Picture Look() => WithoutHelp(() => Photo.Show(Card));

    /// <summary>The card as it is now, for <see cref="KeepForFamily"/>.</summary>
    public void Remember() => Taken = WithoutHelp(() => Photo.Take(Card));

    /// <summary>Puts the card among the family's pictures: what a child has finished isn't lost. Whoever asks for it tells the family.</summary>
    public (string File, bool IsKept) KeepForFamily() => ShareSheet.Keep(Taken, Name);

    public void CaptureRect() => Run(takeScreenShot());

    /// <summary>The whole screen.</summary>
    public void CaptureScreen() => Keep("FullPageScreenShot.png", Photo.Take(Area.Of(Camera.ScreenSize / Camera.Zoom, Camera.Position)));

    public virtual IEnumerator<Wait> takeScreenShot()
    {
        yield return Wait.EndOfFrame;
        if (!Capture())
        {
            ShareSheet.TellLoss();
            yield break;
        }
        ParentalController.Show(passed =>
        {
            ScreenManager.AutoRotateWithScreenOrientation(ScreenOrientation.LandscapeLeft);
            if (passed) Give();
        });
    }

    /// <summary>Puts the card among the family's pictures, each in a file of its own, and shows where.</summary>
    /// <param name="home">Where it stands in the end, in place of a folder.</param>
    protected void Give((SceneObject Behind, SceneObject Before)? home = null)
    {
        string text = LocalizationText2021.GetCorrectTextLocalized(
            "Veja que desenho lindo eu fiz para você!", "Check out this beautiful drawing I made for you!", "¡Mira qué dibujo lindo hice para ti!");
        ShareSheet.Show(Taken, Name, text, (result, target) =>
        {
            World.Current.Log.Write($"Share result: {result}, selected app: {target}");
            if (result == ShareResult.Saved) OnGiven();
        }, Play, home);
    }

    /// <summary>False when the picture couldn't be stored. The log tells why.</summary>
    protected bool Capture()
    {
        Measure();
        Vector2 corner = (Camera.ToScreen(Card.Least) + Camera.ScreenSize / 2) * Photo.PixelsPerUnit;
        foreach (object line in new object[] { corner, corner.X, corner.Y }) World.Current.Log.Write($"{line}");
        Taken = WithoutHelp(() => Photo.Take(Card));
        return Keep("screenshot.png", Taken);
    }

    T WithoutHelp<T>(Func<T> look)
    {
        help?.Alpha = 0;
        Dusk.Lift();
        T seen = look();
        help?.Alpha = 1;
        return seen;
    }

    protected override void OnFirstFrame() => Measure();

    void Measure() => width = height = rectT.Size.X * rectT.WorldScale * Photo.PixelsPerUnit;

    static bool Keep(string name, byte[] png) => UserFiles.Folder is not string folder || UserFiles.Write(Path.Combine(folder, name), png);
}
