using Kelmo.Games.Generics;

namespace Kelmo;

public enum ShareResult { Saved, Failed }

/// <summary>
/// Hands a picture that a child has made to the family: a copy goes into the folder where this user has pictures, and the
/// child sees it slip in there. Nothing leaves the computer. A test or a tour only shows it.
/// </summary>
public static class ShareSheet
{
    const int Above = 2500;

    static readonly AudioClip opens = Sounds.Effect("cheer"), slips = Sounds.Effect("whoosh"), lies = Sounds.Effect("star");

    static readonly Picture
        back = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-130, -112, 110, 50, 16), Straw, 6);
            pen.Fill(Shape.Box(-130, -86, 260, 190, 18), Straw, 6);
        })),
        front = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Round(16, -148, -22, 148, -22, 130, 112, -130, 112), Sun, 9);
            pen.Fill(Shape.Heart(0, 46, 26), Coral, 4);
        });

    /// <param name="name">Of the copy, which also gets a number.</param>
    /// <param name="text">What the child would say with it.</param>
    /// <param name="onResult">Told at once how it went, and the folder's name.</param>
    /// <param name="play">For games that play their sounds themselves.</param>
    /// <param name="home">What stands behind and before the picture in the end, 300 wide around 0, in place of a folder.</param>
    public static void Show(
        byte[] png, string name, string text, Action<ShareResult, string>? onResult = null,
        Action<AudioClip>? play = null, (SceneObject Behind, SceneObject Before)? home = null)
    {
        play ??= clip => clip.Play();
        var (file, isKept) = Keep(png, name);
        onResult?.Invoke(isKept ? ShareResult.Saved : ShareResult.Failed, Steps(file)[0]);
        if (isKept) Scenes.Active.Add(Sheet(Photo.Read(png), text, WayTo(file), play, home ?? (new Prop(back), new Prop(front))));
        else TellLoss();
    }

    /// <summary>Puts a copy into the user's folder of pictures, and shows nothing.</summary>
    public static (string File, bool IsKept) Keep(byte[] png, string name)
    {
        string file = TakeName(UserFiles.Pictures, name);
        bool isKept = UserFiles.Pictures is null || UserFiles.Write(file, png);
        if (!isKept) GiveBack(file);
        return (file, isKept);
    }

    /// <summary>As a family reads it: the last two folders and the name.</summary>
    public static string WayTo(string file) => string.Join(" / ", Steps(file));

    /// <summary>Says that there was no room for a picture, so that nobody presses the same button again and again.</summary>
    public static void TellLoss() => Dravon.UI.PopupModal.Show(Texts.Get("picture-lost"));

    static string[] Steps(string file) => [.. file.Split(Path.DirectorySeparatorChar).TakeLast(3)];

    /// <summary>
    /// "My card 1.png", or the next number that is free: nothing is ever written over. An empty file holds the place, since another copy of
    /// the program may look for a number in the same moment.
    /// </summary>
    static string TakeName(string? folder, string name)
    {
        for (int number = 1; ; number++)
        {
            string file = Path.Combine(folder ?? Path.Combine(Texts.Get("pictures"), "Kelmo"), $"{name} {number}.png");
            if (folder is null) return file;
            try
            {
                Directory.CreateDirectory(folder);
                new FileStream(file, FileMode.CreateNew).Dispose();
                return file;
            }
            catch (IOException) when (File.Exists(file)) { }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return file; }      // who writes there is told why
        }
    }

    static void GiveBack(string file)
    {
        try
        {
            if (new FileInfo(file) is { Exists: true, Length: 0 }) File.Delete(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }

    static Canvas Sheet(Picture picture, string text, string way, Action<AudioClip> play, (SceneObject Behind, SceneObject Before) home)
    {
        var sheet = new Canvas("Share", order: Above);
        var kiro = new FigureView(Cast.Kiro, Gesture.Cheer);
        SceneObject folder = new("Folder", at: (225, 70)) { home.Behind };
        var card = new SceneObject("Card", at: (225, 90), scale: 262 / picture.Size.X) { new Image(Photograph(picture)) };
        folder.Add(home.Before);
        sheet.Add(new SceneObject("Curtain") { Ui.Dimmed(0.55f) });
        sheet.Add(new SceneObject("Paper") { new PaperRain() });
        sheet.Add(new SceneObject("End panel", scale: MathF.Min(1, Camera.ScreenSize.X / 980))
        {
            new PopIn(),
            new Panel(940, 560, Texts.Get("picture-ready")),
            new SceneObject("Kiro", at: (-270, -222), scale: 1.25f) { kiro },
            new SpeechBubble(text, at: (-235, 150), tail: Tail.Down, width: 320),
            folder,
            new SceneObject("Where", at: (215, -88)) { new Label(Texts.Get("picture-kept"), Ui.Reading(430, 26) with { Lines = 1 }) },
            new SceneObject("Way", at: (215, -146)) { new Label(way, Ui.Reading(430, 26) with { Weight = Weight.Bold, Lines = 1, Plain = true }) },
            new SceneObject("Next", at: (390, -232))
            {
                new Beckon(), new RoundButton(Icon.Check, Olive, sheet.Destroy, radius: 60) { Key = Key.Escape, Once = true },
            },
        });
        folder.Add(card);
        play(Texts.Speech(text));
        folder.Add(new SlipsIn(card, folder, play));
        return sheet;
    }

    /// <summary>On white paper with an edge, so that an empty sheet is seen too.</summary>
    static Picture Photograph(Picture picture) => Pen.Draw(pen =>
    {
        Vector2 size = picture.Size * 1.06f;
        pen.Line = size.X * 0.012f;
        pen.Fill(Shape.Box(-size.X / 2, -size.Y / 2, size.X, size.Y, size.X * 0.02f), Milk, 0);
        picture.Draw(pen.Canvas);
    });

    /// <summary>The picture is seen for a moment, then it slips into the folder, whose front covers its foot.</summary>
    sealed class SlipsIn(SceneObject card, SceneObject folder, Action<AudioClip> play) : Component
    {
        protected override void OnCreated() => Run(Steps());

        IEnumerator<Wait> Steps()
        {
            play(opens);
            float seen = card.Scale.X;
            card.Position = new Vector2(0, 22);
            yield return Wait.RealSeconds(1.5f);
            play(slips);
            card.ScaleTo(new Vector2(seen * 0.78f), 0.5f).InRealTime();
            yield return card.SlideTo(new Vector2(0, 150), 0.5f, Ease.OutQuad).InRealTime();
            card.Index = 1;                                           // behind the front
            yield return card.SlideTo(new Vector2(0, 52), 0.35f, Ease.InQuad).InRealTime();
            play(lies);
            folder.PunchScale(new Vector2(0.1f, -0.08f), 0.35f).InRealTime();
        }
    }
}
