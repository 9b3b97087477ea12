namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Lies over each stage.</summary>
sealed class HudScene
{
    readonly Label clock = new("4 : 00", Plate.Style), lives = new("3", Plate.Style);
    readonly SteerCross cross = new(Steers.EightWays);
    readonly FoundRow sheep = new([Pictures.Lamb], Place.Top(78, -70));
    readonly OP1_BaloonMenu balloon = new(Place.Bottom(76));
    readonly OP1_HudManager hud;

    HudScene() => hud = new()
    {
        Timer_txt = clock, Life_txt = lives, cross = cross, sheep = sheep, m_baloonMenu = balloon, Btns = Buttons(),
        LifeOverMenu = Lost("bear", new Why(Why.Hearts, LastPicture.Startled())), TimeOverMenu = Lost("time", new Why(Why.Time, LastPicture.StillApart())), NextStageMenu = Won(),
    };

    public static void Build(Scene scene) => scene.Add(new HudScene().All());

    Canvas All() => new("Hud")
    {
        new SceneObject("Bell") { new Bell(WayToCall, () => OP1_GameManager.Found?.isSheepFound == true) },
        hud.Btns,
        TopRow.Pause("Again"), Boards(),
        new FirstSight(Texts.Get("box"), Above.Crate, isThere: () => IsInFirstStage && OP1_PlayerController.Life > 0, at: Place.Bottom(76)),
        new FirstSight(Texts.Get("eyes"), Animals.Bear.Head, isThere: SeesBear, at: Place.Bottom(76)),
        balloon, hud.LifeOverMenu, hud.TimeOverMenu, hud.NextStageMenu,
        new SceneObject("Manager") { hud },
    };

    SceneObject Buttons()
    {
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        return new("Buttons")
        {
            steering, new ShownWay(steering, WayToGo) { Walker = () => Scenes.Find("Shepherd") },
            new LostWay(() => OP1_GameManager.Found is { GameRunning: true } ? Scenes.Find("Shepherd") : null),
        };
    }

    /// <summary>What is to be done, hearts and time.</summary>
    SceneObject[] Boards()
    {
        SceneObject[] boards =
        [
            new Prop(Pictures.Quest, at: Place.Top(52)), sheep,
            new Plate(Icon.Heart, lives, at: Place.TopLeft(196, 54), width: 130), TopRow.Clock(clock),
        ];
        foreach (SceneObject board in boards) board.Add(new MakesRoom());
        return boards;
    }

    EndPanel Lost(string title, Why why) => new(Texts.Get(title), Texts.Get("again"),
        again: () => hud.OnClickRestartGame(), leave: () => hud.OnClickCloseGame(), why: why);

    EndPanel Won() => new(Texts.Get("home"), Texts.Get(OP1_GameManager.Found is { Level: 0 } ? "deeper" : "friends"),
        next: () => hud.OnClickNextStage(), shows: EndPanel.Window(LastPicture.AtTheFire()));

    /// <summary>From the shepherd to the sheep, later to the fire. Nobody calls while the balloon speaks, or once the stage is over.</summary>
    Vector2? WayToCall()
    {
        if (OP1_GameManager.Found is not { GameRunning: true } || balloon.Menu.Active) return null;
        return Scenes.Find<Ravine>() is Ravine ravine && Scenes.Find("Shepherd") is SceneObject shepherd ? ravine.Goal - shepherd.Position : null;
    }

    static bool IsInFirstStage => OP1_GameManager.Found is { Level: 0, GameRunning: true };

    static bool SeesBear() => Scenes.Find("Bears") is SceneObject bears && bears.Children.Any(bear => Camera.Area.Contains(bear.Position));

    /// <summary>Where the bell rings, far around the bears; first of all to the box that opens the way.</summary>
    Vector2 WayToGo()
    {
        if (WayToCall() is null || Scenes.Find("Shepherd") is not SceneObject shepherd) return default;
        var ravine = Scenes.Find<Ravine>()!;
        if (ravine.Next(shepherd.Position) is Vector2 next) return ravine.Ways.Straight(shepherd.Position, next);
        return ravine.AwayFromBear(shepherd.Position) is { Count: > 0 } away
            ? Ways.Straight(shepherd.Position, away)
            : Scenes.Find<BoxYard>()!.WayToPush(shepherd.Position);
    }
}
