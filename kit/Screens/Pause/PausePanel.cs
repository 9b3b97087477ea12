namespace Kelmo.Games.Generics;

/// <summary>
/// The game stands still: a large way on, and smaller ones to begin again, to leave and to hush. The key that brought it
/// also takes it away again; a game is only left by the house.
/// </summary>
public sealed class PausePanel : SceneObject
{
    readonly SignSwitch sound;

    public PausePanel(Action resume, Action restart, Action leave, Action mute) : base("Pause panel", active: false)
    {
        Add(Ui.Dimmed(0.45f));
        Add(new Panel(640, 380, Texts.Get("pause")));
        Add(new PopIn(seconds: 0.3f));
        Add(new SceneObject("Resume", at: (0, 30)) { new Beckon(), new RoundButton(Icon.Play, Olive, resume, radius: 78) { Key = Key.Enter, OtherKey = Key.Escape } });
        Add(new SceneObject("Restart", at: (190, -70)) { new RoundButton(Icon.Replay, Apricot, restart) { Once = true } });
        Add(new SceneObject("Leave", at: (-190, -70)) { new RoundButton(Icon.Home, Lake, leave) { Once = true } });
        sound = new SignSwitch(Icon.Sound, Icon.SoundOff, Plum, _ => mute(), radius: 36);
        Add(new SceneObject("Mute", at: Place.TopRight(70, 80)) { sound });
    }

    public void ShowMuted(bool muted) => sound.SetQuietly(!muted);
}
