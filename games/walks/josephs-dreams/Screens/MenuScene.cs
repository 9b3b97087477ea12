/*
 * Builds the menu scene and gives its buttons their actions. Build creates the VJ_MenuManager
 * first, because StartMenu takes its GoToGameplay and LeaveGame as callbacks; the same manager is
 * added to the scene and carries the music.
 */
namespace Kelmo.Games.SonhosDeJose1;

/// <summary>Joseph dreams on a cloud; sun and moon shine at the same time, and a cow floats by.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: 2, Pace: 1.08f, Lead: "flute"));

    public static void Build(Scene scene)
    {
        var menu = new VJ_MenuManager { music = Music };
        // The level outlives the scene and stands at 9 once the last dream is won, so it has to go
        // back to 1 before the gameplay uses it as an index.
        VJ_GameManager.currentLevel = 1;
        scene.Add(
            new SceneObject("Menu") { menu },
            new Prop(Pictures.Dawn),
            new Prop(Pictures.Sun, at: (-470, 90), scale: 1.7f) { new Sway(4, 5) }, new Prop(Pictures.Moon, at: (480, 100), scale: 1.6f) { new Sway(5, 6) },
            new Prop(Pictures.FlowingCoat),
            new SceneObject("Joseph", at: (-20, -312), scale: 1.9f)
            {
                new Swing { Vertical = 6, Frequency = 1.2f }, new SceneObject("Look") { new FigureView(Cast.Joseph with { Mood = Mood.Asleep }, Gesture.Sit) },
            },
            Cow(Animals.FatCow, at: (-420, -300), scale: 1.9f, offset: 0), Cow(Animals.ThinCow, at: (430, -290), scale: 1.7f, offset: 2),
            new StartMenu(menu.GoToGameplay, menu.LeaveGame));
    }

    /// <summary>
    /// Turns a cow towards the middle: at x 430 it faces left, at -420 right. Different offsets
    /// keep the two from swinging in step.
    /// </summary>
    static SceneObject Cow(Animal cow, Place at, float scale, float offset) => new("Cow", at, scale)
    {
        new Swing { Vertical = 10, Horizontal = 8, Frequency = 0.9f, Offset = offset }, new Prop(Pictures.Cloud, at: (0, -6), scale: 1.5f),
        new SceneObject("Look") { new AnimalView(cow) { FacesLeft = at.Offset.X > 0 } },
    };
}

public sealed class VJ_MenuManager : PanelMenu
{
    public void GoToGameplay() => GoToScene("VidaDeJose_Gameplay");

    public void LeaveGame()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        AudioController.Instance.Stop(AudioController.SoundType.SoundEffect2D);
        WayOut.ToShelf();
    }
}
