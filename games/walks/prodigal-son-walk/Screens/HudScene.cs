namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Lies over the levels, on the left: who comes from above, ahead of the son, is seen.</summary>
static class HudScene
{
    const float Long = 250;

    static readonly Picture road = Pen.Draw(pen =>
    {
        Wood.Box(pen, Long + 110, 72, 34, Milk, 6, gleam: false);
        for (int i = 0; i < 5; i++)
        {
            float x = -Long / 2 + i * Long / 5;
            pen.Mark(Shape.Box(x, -9, Long / 5 - 6, 18, 9), Mix(Mix(Denim, Heather, 0.4f), Sun, i / 4f));
        }
    });

    static readonly Picture father = Portraits.Round(Cast.Father, Sun, 32), son = Portraits.Round(Pictures.Son, Sky, 24);

    public static void Build(Scene scene)
    {
        FP2_HUDController hud = null!;
        var cross = new SteerCross();
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        var hearts = new Label("1", Plate.Style);
        SceneObject me = new Prop(son, name: "Son"), panel = new("Buttons", active: false)
        {
            steering, Arrows.HowTo(steering, WayToGo), TopRow.Pause("Again"), new Plate(Icon.Heart, hearts, at: Place.TopLeft(196, 54), width: 130) { },
            new SceneObject("Way home", at: Place.TopLeft(458, 54)) { new Prop(road), new Prop(father, at: (Long / 2 + 18, 0)), me, new EachFrame(() => me.X = -Long / 2 + Long * Done()) },
        };
        SceneObject gameOver = new EndPanel(Texts.Get("lost"), Texts.Get("again"), again: () => hud.RestartGame(), leave: () => Scenes.Load(TopRow.Menu), why: new Why(Why.Hearts, LastPicture.ByTheSignpost()));
        hud = new FP2_HUDController { m_hud = panel, m_gameOver = gameOver, cross = cross, m_heartText = hearts };
        scene.Add(new Canvas("Hud") { panel, gameOver, new SceneObject("Manager") { hud } });
    }

    /// <summary>How much of all levels lies behind him.</summary>
    static float Done()
    {
        if (Dravon.Mekto.MinigameManager.CurrentScene is not int step || FP2_GameController.Found?.GetPlayer() is not FP2_PlayerBehavior player || Scenes.Find<FollowCamera>()?.Limits is not Area land) return 0;
        return (step - 1 + Math.Clamp(player.Object.X / land.Most.X, 0, 1)) / 5;
    }

    /// <summary>Until he has taken the first heart, which lies ahead.</summary>
    static Vector2 WayToGo() => Dravon.Mekto.MinigameManager.CurrentScene == 1 && Scenes.Find("Heart") is SceneObject heart && Scenes.Find("Player") is SceneObject player ? heart.Position - player.Position : default;
}
