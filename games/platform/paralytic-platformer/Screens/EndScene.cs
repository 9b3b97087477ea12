/*
 * Builds the last walk: the healed man runs through home.txt, steered by the same movement and
 * camera as in the game, until he touches the door of his home. That calls Arrive, which takes the
 * buttons away, opens the party and changes what he does at rest. The button there goes on to
 * FinishGame. Map, body and movement are shared by the man, the camera and the buttons.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Now the child lets the healed man run and jump, as far as he wants to go.</summary>
sealed class EndScene
{
    const float ManSize = 0.76f;

    static readonly AudioClip music = Sounds.Music("victory");

    readonly Story story = Story.Now;
    readonly JCP1_SceneController lead = new();
    readonly LevelMap map = new(GameFiles.Here.Lines("home.txt"), endless: "#");
    readonly BoxCollider body = new(new(0.9f, 1.9f), new(0, 0.95f));
    readonly JCP_PlayerMovement man = new() { m_running = Sounds.Effect("step"), m_jumping = Sounds.Effect("jump") };
    readonly SceneObject hero, buttons, party;

    /// <summary>What he does when he stands.</summary>
    Gesture rests = Gesture.Idle;

    EndScene()
    {
        // Map, body and man are field initialisers and so exist before this runs; the hero must be
        // made here because he needs all three.
        hero = Man(map.PlaceOf('@'), body, man);
        buttons = new SteerButtons(() => man.m_controller, () => man.Inputs(-1, 0), () => man.Inputs(1, 0), () => man.JumpMovement(false));
        party = Party();
    }

    public static void Build(Scene scene)
    {
        // Must come before All, since GameScene.View works out the camera's limits from it.
        Camera.HalfHeight = GameScene.HalfHeight;
        scene.Add(new EndScene().All());
    }

    SceneObject[] All() =>
    [
        new Outlook(map, Level.Pixel),
        new SceneObject("Level") { new Level(map, hero).Things(), Door(story.Home, map.PlaceOf('D'), Arrive) },
        hero,
        GameScene.View(map, body, man),
        new SceneObject("Music") { new BackgroundMusic(music) },
        new Canvas { lead, buttons, party, TopRow.Home() },
    ];

    /// <summary>
    /// Hidden until Arrive, so phrase and paper wait for him.
    /// </summary>
    SceneObject Party() => new("Party", active: false)
    {
        new SceneObject("Paper") { new PaperRain() },
        new Prop(Pictures.Canopy, at: Place.Top(0)),
        new SceneObject("Phrase", at: Place.Top(100)) { new Label(story.TakeHome.Now, Ui.Title(64)), new SpokenText(story.TakeHome.Now), new PopIn() },
        new WayOn(() => lead.FinishGame("Victory"), WayOn.Corner),
    };

    void Arrive()
    {
        // The resting motion reads this field each time it runs, so the change shows without
        // building a new Animator.
        rests = Gesture.Hop;                                          // as soon as he has come down and stands
        buttons.Active = false;
        party.Active = true;
    }

    SceneObject Man(Vector2 at, BoxCollider body, JCP_PlayerMovement movement)
    {
        // Gestures besides the resting one are named in Also; one used below should be listed
        // there too.
        var look = new FigureView(Story.Now.Healed) { Also = [Gesture.Run, Gesture.Jump, Gesture.Fall, Gesture.Hop] };
        Motion Does(Gesture gesture) => new Motion(1, (_, _) => look.Do(gesture)).Again();
        var shown = new SceneObject("Look", scale: ManSize * Level.Pixel)
        {
            look,
            new JCP_AnimatorController(),
            GameScene.Moving(new Motion(1, (_, _) => look.Do(rests)).Again(), Does(Gesture.Run), Does(Gesture.Jump), Does(Gesture.Fall)),
        };
        // The layer has to be the one the door listens to, or Arrive is never called.
        return new SceneObject("Healed man", at, tag: "Player", layer: Level.Friends, order: 5)
        {
            body, new JCP_Controller2D { m_layerMask = LayerMask.Of(Level.Ground) }, movement, new Footwork(shown), shown,
        };
    }

    /// <summary>
    /// The doorstep isn't solid, so he can walk into it. It is 1 wide and reaches from 0 to 6, so
    /// that a man who jumps touches it as well.
    /// </summary>
    static SceneObject Door(string look, Vector2 at, Action arrive) => new("Home", at, order: -3)
    {
        new Prop(Named.Picture(look), scale: Level.Pixel * 1.7f),
        new SceneObject("Doorstep")
        {
            new BoxCollider(new Vector2(1, 6), new Vector2(0, 3)) { IsSolid = false },
            new JCP_TriggerEventCollider(arrive) { Layers = LayerMask.Of(Level.Friends) },
        },
    };
}
