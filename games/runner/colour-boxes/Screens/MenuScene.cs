/*
 * Shows the start screen: one call fills the scene with the singing friends, Nuva on her boxes and
 * a start menu that leads on to "Tutorial".
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Midnight in the prison: two friends sing.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: -3, Pace: 0.9, Lead: "horn"));

    public static void Build(Scene scene)
    {
        // The yellow box sits halfway between the two lower ones, (240 + 490) / 2 = 365, and Nuva
        // shares that x. The notes at -340 likewise hang midway between the friends at -450 and
        // -230.
        scene.Add(
            Pictures.DungeonByTorchlight(),
            new Person(Inmates.Friends.First, at: (-450, -320), scale: 1.8f, Cells.Sings),
            new Person(Inmates.Friends.Second, at: (-230, -330), scale: 1.8f, Cells.Sings),
            Cells.Notes(at: (-340, -40)),
            new Prop(Pictures.Box(SignedColour.Blue), at: (240, -270), scale: 1.1f), new Prop(Pictures.Box(SignedColour.Green), at: (490, -270), scale: 1.1f),
            new Prop(Pictures.Box(SignedColour.Yellow), at: (365, -145), scale: 1.1f),
            new Person(Cast.Nuva, at: (365, -150), scale: 1.5f, Gesture.Wave, facesLeft: true),
            new StartMenu(new PSP2_MenuManager { m_nextScene = "Tutorial", m_soundTrack = music }));
    }
}

sealed class PSP2_MenuManager : MenuController;
