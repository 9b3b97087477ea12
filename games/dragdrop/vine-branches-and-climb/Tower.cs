namespace Kelmo.Games.Videira1;

/// <summary>The old watchtower. Ten units are the height of the screen, and each stretch of the vine is so high.</summary>
static class Tower
{
    public const float Stretch = 10, Pixel = Stretch / Pictures.WallHeight;

    /// <summary>Holds on to the vine, waits, and looks at the child.</summary>
    public static readonly Gesture Clings = new(1, 1, (_, _) => Pose.Climb(0) with { Behind = false }, Loop: true) { EmptyHands = true };

    public static readonly AudioClip Music = Sounds.Music("praise", new Dress(Shift: 1, Pace: 1.06, Lead: "ukulele"));

    static readonly AudioClip over = Sounds.Effect("time-up"), quiet = Sounds.Music("lullaby");

    static readonly Figure[] friends = [Cast.Peter, Cast.Children[1], Cast.Grandmother, Cast.Children[3], Cast.John, Cast.Vinedresser];

    /// <summary>Wall, trunk, and a window from which a friend looks.</summary>
    public static SceneObject Part(float y, Picture wall, int number, float windowY) => new("Tower", at: (0, y), scale: Pixel, order: -10)
    {
        new Prop(wall),
        Window(number, new Vector2(number % 2 == 0 ? -205 : 205, windowY / Pixel)),
        new Prop(Pictures.Trunk),
    };

    /// <summary>On the vine; he climbs while "Climb" is set.</summary>
    public static SceneObject Kiro(float feet, float size) => new("Kiro", at: (0, feet), scale: Pixel * size)
    {
        new Animator { { "Rest", new FigureView(Cast.Kiro, Clings) }, { "Climb", new FigureView(Cast.Kiro, Gesture.Climb) } },
    };

    /// <summary>Goes along with the camera.</summary>
    public static SceneObject Sky(Picture land)
    {
        var sky = new SceneObject("Sky", scale: Pixel, order: -20) { new Prop(land) };
        sky.Add(new EachFrame(() => sky.Position = Camera.Position));
        return sky;
    }

    public static SceneObject Window(int number, Vector2 at, float scale = 1, Figure? friend = null) => new("Window", at, scale)
    {
        new SceneWindow(176, 176, new Prop(Pictures.Room), new Person(friend ?? friends[number % friends.Length], at: (0, -150), scale: 1.25f, Gesture.Wave)),
    };

    /// <summary>Heard when a half is lost: one sign that it is over, then a quiet tune behind the panel.</summary>
    public static IEnumerator<Wait> GameOver()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        over.Play();
        yield return Wait.Seconds(1.5f);
        AudioController.Instance.Play(quiet, AudioController.SoundType.Music);
    }
}
