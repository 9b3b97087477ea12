namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>The house with all that moves in it, the mat, and the white in which the story ends.</summary>
static class GameScene
{
    const float Size = 1.35f * House.Pixel;

    static readonly AudioClip praise = Sounds.Music("praise", new Dress(Shift: -2));

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        var house = new House(GameFiles.Here.Lines("house.txt"));
        SceneObject mat = Mat(new Vector2(-1.9f, house.Ground + 1.5f));
        SceneObject[] obstacles = [.. house.Obstacles.Select(Dangers.Build)];
        SceneObject white = new Cover(), cured = new("Cured") { LastPicture.View(), TopRow.Home() }, message = FinalMessage();
        (cured.Active, message.Active, cured.IsFarOff) = (false, false, true);
        var game = new JCP2_GameManager
        {
            m_gameplayMusic = MenuScene.Music, m_endMusic = praise, m_lastime = Sounds.Effect("clock"),
            m_whiteTransition = white, m_curedParalitico = cured, m_finalMessage = message,
            Dangers = [.. obstacles.Select(it => it.Find<IDanger>()!)],
        };
        var scroller = new JCP2_BackgroundScroller { m_target = mat };
        scene.Add(
            new SceneObject("Game") { game, new JCP2_InputManager(), scroller },
            Building.Of(house, scroller),
            new SceneObject("Obstacles") { obstacles },
            new SceneObject("Zones") { Zones(house, obstacles, game) },
            mat,
            new SceneObject("Camera") { new JCP2_CameraController { m_target = mat, m_endGameTarget = new Vector2(0, house.Ground + 5) } },
            new Canvas("End", order: 2000) { cured, message, white });
    }

    static SceneObject Mat(Vector2 end)
    {
        var look = new MatView(scale: Size);
        return new SceneObject("Mat", layer: House.Mat)
        {
            new BoxCollider(new Vector2(2.3f, 1.3f), new Vector2(0, 0.55f)) { IsSolid = false },
            new JCP2_ParaliticoController
            {
                m_endGamePivot = end, m_collisionAudio = Sounds.Effect("crash"), m_moveAudio = Sounds.Effect("wind"),
                Look = look, PulledUp = new Template(() => new SceneObject("Pulled up") { new Rises(), new MatView(scale: Size, gesture: MatView.Startled) }),
            },
            look,
        };
    }

    /// <summary>The heights at which something is set off or announced, and the one at which the mat has arrived.</summary>
    static IEnumerable<SceneObject> Zones(House house, SceneObject[] obstacles, JCP2_GameManager game)
    {
        for (int i = 0; i < obstacles.Length; i++)
        {
            if (obstacles[i].Find<Flyer>() is not Flyer flyer) continue;
            float y = house.Obstacles[i].Y;
            yield return Zone(y + flyer.SetsOffAt + 1.5f, game.DispatchWarning);
            yield return Zone(y + flyer.SetsOffAt, flyer.Fire);
        }
        yield return Zone(house.Ground + 6.6f, game.DispatchBeginEndAnimation);
    }

    static SceneObject Zone(float y, Action enter) => new("Zone", at: (0, y))
    {
        new BoxCollider(new Vector2(30, 0.1f)) { IsSolid = false }, new JCP2_TriggerEvent(enter),
    };

    static SceneObject FinalMessage()
    {
        var words = new Label("", Ui.Reading(760, 34));
        string text = Texts.Get("walks");
        return new("Message", at: Place.Top(122))
        {
            new PaperRoll(at: default) { new SceneObject("Words") { words, new JCP2_AutoTyper { m_text = text, m_textSink = words } } },
            new SpokenText(text),
        };
    }
}
