/*
 * Builds the start screen: a calm sea carries Jesus and Kiro, and the menu over it leads to the
 * scene called "Game".
 */
namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Far out, at the end of the moonlight, stands Jesus. Kiro looks at him.</summary>
static class MenuScene
{
    /// <summary>
    /// CrossingScene plays this clip too, so a change is heard there as well.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: -3, Pace: 1.05f, Lead: "horn"));

    public static void Build(Scene scene)
    {
        var sea = new Seascape(0.3f, isStormy: false);
        // Layer 2 lies behind layer 3, so Jesus is drawn smaller.
        sea.Water.Carry(new Person(Cast.Jesus, scale: 1.25f, gesture: Gesture.Welcome, facesLeft: true), x: 350, layer: 2, draught: 4, width: 110);
        sea.Water.Carry(new Person(Cast.Kiro, scale: 1.8f, gesture: Gesture.StandBehind), x: -330, layer: 3, draught: 4, width: 130);
        scene.Add(sea.All);
        scene.Add(new StartMenu(new JAA2_MenuController { m_nextScene = "Game", m_soundTrack = Music }));
    }
}
