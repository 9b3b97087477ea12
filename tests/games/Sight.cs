namespace Kelmo.Tests.Games;

/// <summary>What a screen shows at one moment, for comparing it with another: where everything is, and all words.</summary>
static class Sight
{
    public static string[] Everything() =>
        [.. Shown().Where(visual => visual.Object.FindAbove<Beckon>() is null).Select(visual => $"{visual.Object.Path} at {visual.Object.WorldPosition:0.0}: {Words(visual)}")];

    /// <summary>Points, hearts, seconds: whatever a game counts.</summary>
    public static string[] Numbers() => [.. Shown().Select(Words).Where(words => words.Any(char.IsDigit))];

    public static IEnumerable<string> WordsWithoutClocks() => Shown().Select(Words).Where(words => !words.Contains(':'));

    /// <summary>Each number by its place in the tree, and the hearts that are left: for seeing what has got less.</summary>
    public static Dictionary<string, int> Counts()
    {
        var counts = new Dictionary<string, int>();
        foreach (Visual visual in Shown())
            if (int.TryParse(string.Concat(Words(visual).Where(char.IsDigit)), out int number)) counts[visual.Object.Path] = number;
        foreach (Art.HeartRow hearts in Scenes.Objects().OfType<Art.HeartRow>()) counts[hearts.Path] = hearts.Left;
        return counts;
    }

    /// <summary>The helping hand. One that shows something on a page gives way to one that points at a button.</summary>
    public static Art.PointingHand? Hand() =>
        Scenes.FindAll<Art.PointingHand>().Where(hand => hand.VisibleAlpha > 0.3f).OrderBy(hand => IsOnPage(hand)).FirstOrDefault();

    /// <summary>
    /// All that shows a child what to do now: hands, and things that hop for it. Not the hand on an arrow where only that one leads on.
    /// </summary>
    public static IEnumerable<Component> Helps() =>
        Scenes.FindAll<Art.PointingHand>().Where(hand => hand.VisibleAlpha > 0.3f && !IsOnPage(hand) && hand.Object.FindAbove<PressHere>() is not { IsOnlyWay: true })
            .Concat<Component>(Scenes.FindAll<Hops>().Where(it => !it.IsOver && KindOf(it) != nameof(Hops)));

    /// <summary>What shows it.</summary>
    public static string KindOf(Component help) =>
        (help.Object.FindAbove<PressHere>() ?? (Component?)help.Object.FindAbove<IdleHelp>() ?? help).GetType().Name;

    /// <summary>A hand that hangs in the land, not on a button: a tap on somebody there, or on the way in, is all that leads on now.</summary>
    public static bool IsOnSomebody(Component help) => KindOf(help) == nameof(Art.PointingHand) && !Above(help.Object).Any(it => it is Canvas);

    /// <summary>It belongs to a picture that explains something.</summary>
    public static bool IsOnPage(Art.PointingHand hand) =>
        hand.Object.FindAbove<PressHere>() is null && hand.Object.FindAbove<IdleHelp>() is null && Above(hand.Object).Any(it => it is Art.SceneWindow or TutorialPage);

    /// <summary>All that answers to a finger, also what something else lies over just now.</summary>
    public static Visual[] Touchable() => [.. Scenes.FindAll<Visual>().Where(visual => visual.Touchable && visual.VisibleAlpha > 0)];

    /// <summary>What a finger meets there.</summary>
    public static string NameAt(Vector2 screen) => World.Current.Input.HitAt(Camera.ToWorld(screen))?.Path ?? "nothing";

    /// <summary>Whether what a finger meets there does something as long as it is held.</summary>
    public static bool IsHeldAt(Vector2 screen) => World.Current.Input.HitAt(Camera.ToWorld(screen)) is SceneObject it
        && (Above(it).Any(above => above is HeldButton) || it.FindAbove<Joystick>() is not null || it.FindAbove<HoldSignal>() is not null
            || it.FindAbove<Kelmo.Generics.HoldDownButton>() is not null);

    /// <summary>Whether a child could do anything now but leave or pause, and nobody is speaking.</summary>
    public static bool WaitsForChild(Play play) => !Scenes.FindAll<SpokenText>().Any(voice => voice.IsSpeaking) &&
        Scenes.FindAll<Visual>().Any(visual => visual.Touchable && visual is not Button { Key: Key.Escape or Key.Tab } && play.CanTap(visual.Object));

    static IEnumerable<SceneObject> Above(SceneObject it)
    {
        for (SceneObject? next = it; next is not null; next = next.Parent) yield return next;
    }

    static IEnumerable<Visual> Shown() => Visual.InDrawingOrder().Where(visual => visual.VisibleAlpha > 0);

    static string Words(Visual visual) => visual is IReadable readable ? readable.Text : "";
}
