namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>What lies over the house while the child steers.</summary>
static class HudScene
{
    static readonly Picture
        healthy = Portraits.Round(Cast.Paralytic with { Mood = Mood.Happy }, Pal.Sky, radius: 44),
        damaged = Portraits.Round(Cast.Paralytic with { Mood = Mood.Surprised }, Rose, radius: 44);

    public static void Build(Scene scene)
    {
        var timer = new Label("", Plate.Style);
        var face = new Image(healthy);
        var hud = new JCP2_HudManager
        {
            m_hearts = new(5, at: Place.TopLeft(246, 54)), m_paraliticoAvatar = face, m_healthAvatar = healthy, m_damagedAvatar = damaged,
            m_warningImage = Warnings(), m_timer = timer, Clock = TopRow.Clock(timer),
        };
        SceneObject left = Arrow("Left", Place.BottomLeft(70, 76), Icon.Left, Key.Left, -Vector2.UnitX, hud);
        SceneObject right = Arrow("Right", Place.BottomLeft(190, 76), Icon.Right, Key.Right, Vector2.UnitX, hud);
        SceneObject up = Arrow("Up", Place.BottomRight(78, 80), Icon.Up, Key.Up, Vector2.UnitY, hud);
        var help = new PressHere(patience: 0.3f, notices: 0.4f) { { left, () => Lookout.Way().X < 0 }, { right, () => Lookout.Way().X > 0 }, { up, () => Lookout.Way().Y > 0 } };
        scene.Add(new Canvas("Hud")
        {
            hud, new JCP2_HudSeeThrough { m_seeThroughMaterial = [.. new[] { left, right }.Select(it => it.Find<Button>()!)] },
            TopRow.Pause("Game"), new SceneObject("Face", at: Place.TopLeft(160, 58)) { face }, hud.m_hearts, hud.Clock,
            left, right, up, hud.m_warningImage,
            new SceneObject("Help") { new EachFrame(WaitsAbove(help, up, () => hud.OnDPadButtonClicked(Vector2.UnitY))), help },
        });
    }

    /// <summary>Whoever was sent up by the hand waits there until what flies has passed, also when he lets go too soon.</summary>
    static Action WaitsAbove(PressHere help, SceneObject up, Action push)
    {
        bool waits = false;
        return () =>
        {
            waits = (waits || help.Followed == up) && Lookout.Way().Y > 0;
            if (waits) push();
        };
    }

    /// <summary>A sign for each kind of thing that flies and for each way that it takes.</summary>
    static SceneObject Warnings()
    {
        var all = new SceneObject("Warning")
        {
            Sign("Bird", Pictures.BirdComes, Flyer.MoveDirection.Right), Sign("Bird", Pictures.BirdComes, Flyer.MoveDirection.Left),
            Sign("Plank", Pictures.PlankComes, Flyer.MoveDirection.Right), Sign("Plank", Pictures.PlankComes, Flyer.MoveDirection.Left),
        };
        all.Alpha = 0;
        return all;
    }

    /// <summary>At the edge from which it comes.</summary>
    static Prop Sign(string name, Picture picture, Flyer.MoveDirection way)
    {
        Place edge = way == Flyer.MoveDirection.Right ? Place.Left(128, -60) : Place.Right(128, -60);
        return new(picture, edge, flip: way == Flyer.MoveDirection.Left, name: JCP2_HudManager.SignOf(name, way), active: false);
    }

    /// <summary>All of them lie beside the way of the mat: what comes up from below isn't behind a button.</summary>
    static SceneObject Arrow(string name, Place at, Icon icon, Key key, Vector2 way, JCP2_HudManager hud)
    {
        var button = new RoundButton(icon, Denim, () => { }, radius: 58) { Key = key, Sound = null };
        return new(name, at) { button, new JCP2_DPadButton(button, way, hud.OnDPadButtonClicked) };
    }
}
