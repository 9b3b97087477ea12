namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Lies over each stage.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        OP1_HudManager hud = null!;
        var cross = new SteerCross(Steers.EightWays);
        Label clock = new("4 : 00", Plate.Style), lives = new("3", Plate.Style);
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        EndPanel Lost(string title, string text, Picture reason) =>
            new(Texts.Get(title), Texts.Get(text), again: () => hud.OnClickRestartGame(), leave: () => hud.OnClickCloseGame(), why: new Why(reason, LastPicture.InTheDark()));
        hud = new OP1_HudManager
        {
            Timer_txt = clock, Life_txt = lives, cross = cross, sheep = new FoundRow([Pictures.Lamb], Place.Top(78, -70)), m_baloonMenu = new OP1_BaloonMenu(Place.Bottom(76)),
            Btns = new SceneObject("Buttons") { steering, Arrows.HowTo(steering, WayToGo) },
            LifeOverMenu = Lost("bear", "again", Why.Hearts), TimeOverMenu = Lost("time", "again", Why.Time),
            NextStageMenu = new EndPanel(Texts.Get("home"), Texts.Get(OP1_GameManager.Found is { Level: 0 } ? "deeper" : "friends"), next: () => hud.OnClickNextStage(), shows: EndPanel.Window(LastPicture.AtTheFire())),
        };
        scene.Add(new Canvas("Hud")
        {
            new SceneObject("Bell") { new Bell(WayToCall, () => OP1_GameManager.Found?.isSheepFound == true) },
            hud.Btns, new Prop(Pictures.Quest, at: Place.Top(52)), hud.sheep, TopRow.Pause("Again"), new Plate(Icon.Heart, lives, at: Place.TopLeft(196, 54), width: 130), TopRow.Clock(clock),
            new FirstSight(Texts.Get("box"), Above.Crate, isThere: () => OP1_GameManager.Found is { GameRunning: true, Level: 0 }, at: Place.Bottom(76)),
            new FirstSight(Texts.Get("eyes"), Animals.Bear.Head, isThere: SeesBear, at: Place.Bottom(76)),
            hud.m_baloonMenu, hud.LifeOverMenu, hud.TimeOverMenu, hud.NextStageMenu,
            new SceneObject("Manager") { hud },
        });
    }

    /// <summary>From the shepherd to the sheep, later to the fire. Nobody calls once the stage is over.</summary>
    static Vector2? WayToCall() =>
        OP1_GameManager.Found is { GameRunning: true, IsHeld: false } && Scenes.Find<Ravine>() is Ravine ravine && Scenes.Find("Shepherd") is SceneObject shepherd ? ravine.Goal - shepherd.Position : null;

    static bool SeesBear() => Scenes.Find("Bears") is SceneObject bears && bears.Children.Any(bear => Camera.Area.Contains(bear.Position));

    /// <summary>To the box, which opens the way, until it moves.</summary>
    static Vector2 WayToGo() =>
        OP1_GameManager.Found is { Level: 0, GameRunning: true } && Scenes.Find<BoxYard>() is { IsTouched: false } yard && Scenes.Find("Shepherd") is SceneObject shepherd ? yard.WayToPush(shepherd.Position) : default;
}
