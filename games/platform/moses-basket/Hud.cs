namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>What lies over the river: buttons, the way to the princess, and the baby's face once he is out of sight.</summary>
static class Hud
{
    const float SeenAhead = 12, WayWidth = 420;

    public static SceneObject[] Steering(SteerCross cross, NM_PlayerMovement player)
    {
        var steering = new SceneObject("Cross", at: Place.BottomLeft(SteerCross.Corner.Offset.X, 92)) { cross };
        var jump = new SceneObject("Jump", at: Place.BottomRight(106, 100))
        {
            new RoundButton(Icon.Jump, Coral, player.Jump, radius: 76) { Key = Key.Space, OtherKey = Key.Up, AtOnce = true, Sound = null },
            player.Leap,
        };
        var onward = new SceneObject("Onward", at: SteerCross.ArrowAt(Vector2.UnitX));
        steering.Add(onward);
        return
        [
            steering, jump,
            new SceneObject("Help")
            {
                new PressHere(patience: 0.3f, first: 1.5f) { { jump, () => Lookout.IsNear }, { onward, () => player is { Pace: 0, hurt: false } } },
            },
        ];
    }

    /// <summary>From the basket to her.</summary>
    public static SceneObject Way(NM_GameManager game)
    {
        var bar = new ProgressBar(width: WayWidth, height: 30);
        SceneObject basket = new Prop(Pictures.SmallBasket, name: "Basket");
        return new SceneObject("Way to the princess", at: Place.Top(58))
        {
            bar, new Prop(Pictures.Princess, at: (WayWidth / 2 + 10, 0), scale: 0.8f), basket,
            new SceneObject("Time") { new EachFrame(() => basket.X = ((bar.Value = 1 - game.timer / game.initialTimer) - 0.5f) * WayWidth) },
        };
    }

    /// <summary>At the right edge between storks and frogs, the smaller the farther he is.</summary>
    public static SceneObject FarOff(NM_GameManager game)
    {
        SceneObject face = new("Face", active: false) { new Prop(Pictures.Crying) { new Sway(6, 0.7f) } };
        return new SceneObject("Far off", at: Place.Right(136, 104))
        {
            face,
            new EachFrame(() =>
            {
                face.Active = game.runTimer && game.Gap > SeenAhead;
                face.Scale = new Vector2(1.45f - 0.6f * (game.Gap - SeenAhead) / (NM_GameManager.Lost - SeenAhead));
            }),
        };
    }

    public static EndPanel Lost(Action again, Action leave) =>
        new(Texts.Get("lost"), Texts.Get("lost.text"), again, leave, why: LastPicture.Lost());
}
