/*
 * Builds the opening scene by the lake and creates the game manager with the menu music. The
 * manager is needed beyond this scene: the game scene takes level and lives from
 * PMP_GameManager.Instance.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>The boy has his lunch, and the baskets are closed.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("quiz-show", new Dress(Shift: -3, Pace: 0.96f, Lead: "harp"));

    /// <summary>
    /// Without a kind a basket is drawn shut, with its place in the list plus one as its number, so
    /// the lids read 1, 3 and 5; the other two stand open with fish and bread.
    /// </summary>
    static readonly (float X, float Y, Kind? Kind)[] baskets = [(-210, -90, null), (10, -110, Kind.Fish), (230, -90, null), (-100, -250, Kind.Bread), (130, -252, null)];

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new PMP_GameManager { menuTheme = music } },
        new SceneObject("Waves") { new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.35f } },
        new Prop(Shore.Land),
        new SceneObject("Baskets")
        {
            baskets.Select((it, i) => new Prop(it.Kind is Kind kind ? Pictures.Open(kind) : Pictures.Lid(i + 1), at: (it.X, it.Y), scale: 1.1f)),
        },
        new Person(Cast.Jesus, at: (470, -320), scale: 1.9f, Gesture.Welcome),
        new Person(Cast.BoyWithLunch, at: (-480, -320), scale: 2.1f),
        new StartMenu(new PMP_Buttons()));
}

/// <summary>The buttons of the menu and of the last scene.</summary>
public sealed class PMP_Buttons : PrefixedMenu;
