namespace Kelmo.Games.ParabolaJoioTrigo;

static class Songs
{
    /// <summary>A quiet night tune, which hurries a little more in each level. The first one is also the menu's.</summary>
    public static readonly AudioClip[] OfLevels =
    [
        .. new[] { 0.92f, 0.98f, 1.05f }.Select(pace => Sounds.Music("quiz-show", new Dress(Shift: 5, Pace: pace, Lead: "marimba"))),
    ];
}
