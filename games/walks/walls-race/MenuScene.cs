namespace MuralhasDeJerico2;

/// <summary>Two cars before the gate of Jericho.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("run", new Dress(Shift: 3, Pace: 1.14f, Lead: "trumpet"));

    public static void Build(Scene scene)
    {
        var menu = new MJ2_MenuManager { music = Music };
        scene.Add(
            new SceneObject("Menu") { menu }, new Prop(Scenery.Jericho),
            Car(Pictures.KiroCar, at: (-270, -290), scale: 2.3f, 0), Car(Pictures.GrumoCar, at: (290, -270), scale: 2.1f, 1),
            new Foreground(Front.PalmCrown, Corner.Left), new Foreground(Front.PalmCrown, Corner.Right),
            new StartMenu(menu.ClickPlayButton, menu.ClickLeaveButton));
    }

    static SceneObject Car(Picture[] car, Place at, float scale, float offset) => new("Car", at, scale)
    {
        new Swing { Vertical = 3, Frequency = 9, Offset = offset }, new Prop(car[0]),
    };
}

public sealed class MJ2_MenuManager : PanelMenu
{
    public void ClickPlayButton() => GoToScene("Gameplay");

    public void ClickLeaveButton()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        WayOut.ToShelf();
    }
}
