namespace Kelmo.Games.Generics;

/// <summary>
/// The game stands still: a large way on, and smaller ones to begin again, to leave and to hush. The key that brought it
/// also takes it away again; a game is only left by the house.
/// </summary>
public sealed class PausePanel : SceneObject
{
    /// <summary>Over cards that were tapped or fly home when it opens, and over covers that wait for the game to go on.</summary>
    const int OverAll = 1000;

    readonly SignSwitch sound;

    public PausePanel(Action resume, Action restart, Action leave, Action mute) : base("Pause panel", active: false, order: OverAll)
    {
        float width = Width, high = Hammock.Height * Scaled, buttons = -high / 2 - 6;
        var dusk = new Dusk(0.45f);
        Add(dusk);
        Add(new Panel(width, high + 64, Texts.Get("pause")));
        Add(new PopIn(seconds: 0.3f));
        Add(Picture());
        Add(new SceneObject("Resume", at: (0, buttons))
        {
            new Beckon(), new RoundButton(Icon.Play, Olive, dusk.WhenSeen(resume), radius: 88) { Key = Key.Enter, OtherKey = Key.Escape },
        });
        Add(new SceneObject("Restart", at: (width * 0.32f, buttons)) { new RoundButton(Icon.Replay, Apricot, restart) { Once = true } });
        Add(new SceneObject("Leave", at: (-width * 0.32f, buttons)) { new RoundButton(Icon.Home, Lake, leave) { Once = true } });
        sound = new SignSwitch(Icon.Sound, Icon.SoundOff, Plum, _ => mute(), radius: 36);
        Add(new SceneObject("Mute", at: Place.TopRight(70, 80)) { sound });
    }

    static float Width => Camera.IsUpright ? 660 : 860;

    static float Scaled => (Width - 56) / Hammock.Width;

    public void ShowMuted(bool muted) => sound.SetQuietly(!muted);

    static Prop Picture() => new(Hammock.Picture, at: (0, -6), scale: Scaled);

    /// <summary>Has the picture painted while the child plays, so that the pause comes at once.</summary>
    internal sealed class Ahead : Component
    {
        const float Settled = 3;

        protected override void OnFirstFrame() => Object.Later(Settled, () => Scenes.PaintAhead(new SceneObject("Pause", scale: 1 / Camera.Zoom) { Picture() }));
    }
}
