namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>The rain has stopped, and Kiro waits with his flowers. Each visit begins a new day.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Street.Day),
        new Prop(Street.Mirrored[0], at: (190, Street.Road)) { Alpha = 0.34f },
        new Prop(Street.Buses[0], at: (190, Street.Road)),
        new Person(Cast.Kiro, at: (-390, -290), scale: 2, Gesture.Wave),
        new Bouquet(PTB_FlowerSorter.Codes[1] + "d", at: (330, -130), scale: 0.95f),
        Street.Bucket('t', -560), Street.Bucket('r', -110, y: -306), Street.Bucket('o', 566),
        Street.Drips(),
        new StartMenu(new PTB_MenuController { m_nextScene = "Tutorial", m_soundTrack = Street.Music }));
}

/// <summary>Nothing is kept of the last game.</summary>
sealed class PTB_MenuController : MenuController
{
    protected override void OnFirstFrame()
    {
        PTB_GameController.Found?.Object.Destroy();
        base.OnFirstFrame();
    }
}
