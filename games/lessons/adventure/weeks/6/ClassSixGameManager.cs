/*
 * Sets up the talking friends, the rolling rocks, the iguanas and the hidden last scene. Special
 * must make the doctor before Dress runs, since Dress hands him to that scene. Each talk stops the
 * rocks and its end lets them go on. When Kiro enters the end zone, EndCourse closes the curtain
 * and wakes the last scene, where ClassSixFinalManager moves him, opens the curtain and runs the
 * doctor's story, whose end finishes the game.
 */
using TransformaAguaEmVinho;

namespace Brotevo;

/// <summary>The friends of Jesus. Rocks roll down the stairs while nobody talks; behind the last stairs the last scene begins.</summary>
public sealed class ClassSixGameManager : TalkingWeekManager
{
    /// <summary>Letters of the level: rocks, the iguana, the end of the way, and where Kiro stands in the last scene.</summary>
    const char Rock = 'R', Iguana = 'I', End = 'E', Last = 'Z';

    static readonly Picture stone = Pen.Draw(DrawRock), tongue = Pen.Draw(pen => pen.Stroke(Shape.Curve(0, 0, 18, -3, 30, 2, 44, -6), Coral, 6));

    /// <summary>
    /// RockAt enters each rock here; one missing from the list would roll on during talks.
    /// </summary>
    readonly List<RockRoll> m_rollRocksLogic = [];

    DrRavevodClassSixBehaviour m_drRavevod = null!;
    SceneObject m_finalScene = null!;

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(AndrePedroClassSixBehaviour) => new AndrePedroClassSixBehaviour
        {
            PedroSprite = Cue.Face("Peter"), EndingAndre = cue.Talk("EndingAndre"),
        }.With(cue),
        nameof(TiagoIrmaoJoaoClassSixBehaviour) => new TiagoIrmaoJoaoClassSixBehaviour
        {
            JoaoSprite = Cue.Face("John"), PosQuizOneJoao = cue.Talk("PosQuizOneJoao"),
        }.With(cue),
        nameof(TiagoMateusTomeClassSixBehaviour) => new TiagoMateusTomeClassSixBehaviour().With(cue),
        nameof(SimaoFelipeBartolomeuClassSixBehaviour) => new SimaoFelipeBartolomeuClassSixBehaviour().With(cue),
        nameof(JudasTadeuJudasIscariotesClassSixBehaviour) => new JudasTadeuJudasIscariotesClassSixBehaviour
        {
            JudasTadeuSprite = Cue.Face("Thaddaeus"),
        }.With(cue),
        nameof(DrRavevodClassSixBehaviour) => m_drRavevod = new DrRavevodClassSixBehaviour { EndinConversation = cue.Goodbye },
        _ => null,
    };

    internal override void Dress(Scene scene, LevelMap map)
    {
        SceneObject kiro = m_kiroPlayer.Object;
        m_drRavevod.Object.Child("Ear")!.Destroy();                   // he speaks by himself
        scene.Add(new SceneObject("Solid ground")
        {
            map.Blocks(Sign.Ground).Select(it => new SceneObject("Block", it.Middle, layer: Layers.Still)
            {
                new BoxCollider(new Vector2(it.Width, it.Height)), new Body(Moved.ByHand),
            }),
        });
        foreach (var it in map.Signs.Where(it => it.Sign == Rock)) scene.Add(RockAt(new Vector2(it.X + 0.5f, it.Y + 0.5f), kiro));
        // Only X gets the half step that centres a rock in its cell: the iguana's collider is 3
        // high with its middle at 1.5, so its place is at its feet.
        foreach (var it in map.Signs.Where(it => it.Sign == Iguana)) scene.Add(IguanaAt(new Vector2(it.X + 0.5f, it.Y)));

        // Must stay inactive until the curtain is closed, since ClassSixFinalManager moves Kiro as
        // soon as it is created.
        m_finalScene = new SceneObject("Last scene", active: false)
        {
            new ClassSixFinalManager { m_player = kiro, m_spawn = map.PlaceOf(Last), m_drRavevod = m_drRavevod },
            Friends(map.PlaceOf(Last)),
        };
        var m_finishCallback = new ActionOnTrigger
        {
            OnTriggerCallbackEnter2D = other =>
            {
                // Kiro is also set down anew in the last scene; the check of Active keeps a touch
                // there from ending the course a second time.
                if (other.Object.Tag == Tags.PLAYER_TAG && !m_finalScene.Active) EndCourse();
            },
        };
        const float High = 40;
        Vector2 end = map.PlaceOf(End);
        float rest = map.Width - end.X;                               // nobody walks about in the last scene before its time
        scene.Add(m_finalScene);
        // Shifted by half its width, the collider begins at the end sign and reaches the edge of
        // the map: with a width of 200 and the sign at 180, rest is 20 and it covers 180 to 200.
        scene.Add(new SceneObject("End", end, layer: Layers.Still) { new BoxCollider(new Vector2(rest, High), new Vector2(rest / 2, 0)), m_finishCallback });
    }

    protected override void OnNpcCollision(NpcBehaviour npc)
    {
        // StopBall also switches the bodies to being moved by hand, so forces don't carry them on
        // during the talk.
        foreach (RockRoll rock in m_rollRocksLogic) rock.StopBall();
        base.OnNpcCollision(npc);
    }

    protected override void FinishTalk(NpcBehaviour npc)
    {
        // A rock that Kiro has not yet come near ignores this, because RunBall returns until
        // hasBegun is set. One that stopped at his touch rolls again.
        foreach (RockRoll rock in m_rollRocksLogic) rock.RunBall();
        base.FinishTalk(npc);
    }

    void EndCourse()
    {
        m_kiroPlayer.OnNPCStartTalk();                                // he doesn't run on behind the curtain
        HudManager.Instance.HandleCinematic();
        AV_TransitionController.Instance.DoIn(() => m_finalScene.Active = true);
    }

    SceneObject RockAt(Vector2 at, SceneObject kiro)
    {
        var body = new Body { Drag = 1.2f, Friction = 0.8f };
        var roll = new RockRoll { m_rigd = body, kiro = kiro };
        m_rollRocksLogic.Add(roll);
        return new SceneObject("Rock", at, tag: Tags.OBSTACLE_TAG, layer: Layers.Still)
        {
            new CircleCollider(0.53f), body, roll,
            new SceneObject("Look", scale: LevelScene.Pixel) { new Image(stone) },
        };
    }

    /// <summary>With dents, so that one sees it turn.</summary>
    static void DrawRock(Pen pen) => pen.Piece(() =>
    {
        SKPath rock = Shape.Blob(-38, -4, -26, -30, 2, -39, 30, -26, 39, 4, 26, 30, -4, 38, -30, 27);
        pen.Fill(rock, Mix(Mushroom, Plum, 0.2f), 9);
        foreach (var (x, y, size) in new[] { (-14f, -14f, 8f), (14f, -6f, 5f), (-4f, 16f, 6f) })
            pen.Mark(Shape.Oval(x, y, size, size * 0.8f), Mix(Mushroom, Plum, 0.5f), rock);
    });

    static SceneObject IguanaAt(Vector2 at)
    {
        const float Size = LevelScene.Pixel * 0.9f;
        var licks = new SceneObject("Tongue", at: (-1.25f, 0.62f), scale: Size) { new Image(tongue) { Flip = true } };
        licks.Alpha = 0;
        // The names of the motions must match the triggers that IguanaBehaviour sets. The hop
        // counts from at.Y and not from the present height, so repeated hops can't drift: at t =
        // 0.5 the iguana is 0.6 up, and at t = 1 it is back.
        return new SceneObject("Iguana", at, layer: Layers.Still, order: -1)
        {
            new BoxCollider(new Vector2(4, 3), new Vector2(0, 1.5f)),
            new Animator
            {
                { "DoTongue", new Motion(0.5f, (_, t) => licks.Alpha = t is > 0.1f and < 0.9f ? 1 : 0) },
                { "DoAttack", new Motion(0.4f, (it, t) => it.Y = at.Y + 0.6f * MathF.Sin(t * MathF.PI)) },
            },
            new IguanaBehaviour { m_attackAudio = Sounds.Effect("pop") },
            licks,
            new SceneObject("Look", scale: Size) { new AnimalView(Animals.Iguana) { FacesLeft = true } },
        };
    }

    /// <summary>All twelve are in the view with Jesus, Kiro and the doctor: some beside them, and the others look between their heads.</summary>
    static IEnumerable<SceneObject> Friends(Vector2 kiro)
    {
        const float Higher = 0.8f;
        // Seven places behind and five beside make twelve, for the indices 0 to 11; a thirteenth
        // friend would reach past the end of beside and throw.
        float[] behind = [-3.4f, -0.85f, 0.95f, 2, 3.55f, 4.8f, 5.95f], beside = [-4, -2.9f, 4.3f, 5.4f, 6.5f];
        yield return Somebody(Cast.Jesus, kiro - new Vector2(1.7f, 0), facesLeft: false, Gesture.Welcome);
        foreach (var (i, friend) in Cast.Disciples.Index())
        {
            bool isBehind = i < behind.Length;
            // Index 7 is the first of the front row: 7 - 7 picks beside[0], so he stands 4 to the
            // left of Kiro, faces right, and cheers because 7 % 3 is 1.
            Vector2 place = isBehind ? new(behind[i], Higher) : new(beside[i - behind.Length], 0);
            yield return Somebody(friend, kiro + place, facesLeft: place.X > 0, i % 3 == 1 ? Gesture.Cheer : Gesture.Glad, isBehind ? -4 : -2);
        }
    }

    static SceneObject Somebody(Figure who, Vector2 at, bool facesLeft, Gesture does, int order = -2) =>
        new("Friend", at, scale: LevelScene.Pixel, order: order) { new FigureView(who, does) { FacesLeft = facesLeft } };
}
