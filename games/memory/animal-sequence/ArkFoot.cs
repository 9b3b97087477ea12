namespace Kelmo.Games.VIdazera3;

/// <summary>What menu and game share: the foot of the ark, wind before the storm, the first drops, and the music.</summary>
static class ArkFoot
{
    public const float MusicVolume = 0.35f;

    public static readonly AudioClip Music = Sounds.Music("victory", new Dress(Shift: -2, Pace: 0.88, Lead: "horn"));

    public static SceneObject[] Land() =>
    [
        new Prop(Pictures.Foot),
        new SceneObject("Wind") { new SoundWhile(Sounds.Effect("wind"), () => true) { Volume = 0.15f } },
        Weather.Rain(() => 0.3f),
        new Foreground(Front.Ferns, Corner.Left, Daylight.Noon, size: 0.5f), new Foreground(Front.Ferns, Corner.Right, Daylight.Noon, size: 0.5f),
    ];
}
