/*
 * Fills the scenes that lie over the running game: the walking buttons with their helping hand,
 * the two tutorial pages, and the panels for being caught, for lost time and for the end. Each
 * Build puts a Canvas into the scene it is given. The buttons write a direction into one
 * OBS2_HudBehaviour, which moves the Samaritan frame by frame through OBS2_GameController. The
 * tutorial and the caught panel hand control back by removing their own scene and then calling
 * GoOn. The late panel loads another scene instead, and the final one leads to the party.
 */
namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Left and right; the buttons are there only while he may walk.</summary>
sealed class OBS2_HudBehaviour : Component
{
    /// <summary>
    /// -1 is left, 1 is right, 0 means that no button is held. The buttons set it, and OnFrame
    /// turns it into steps.
    /// </summary>
    int m_direction;

    /// <summary>
    /// Where the run ends that a hand has shown: at the next shadow, also when the child lets go sooner or later. It begins when nobody looks.
    /// </summary>
    float? goal;

    /// <summary>Its hand lies on the button to the right.</summary>
    public PressHere Help { get; } = new(patience: 0.3f, first: 1);

    /// <summary>
    /// The hand is offered under this condition, so it does not ask for another press while a shown
    /// run is still under way.
    /// </summary>
    public bool IsReady => goal is null;

    bool OnClick => m_direction != 0;

    public void StartedClicking(int direction) => m_direction = direction;

    /// <summary>
    /// Also called at the end of a shown run. A button that is still held then counts as released,
    /// and he stands in the shadow until a button reports a new press.
    /// </summary>
    public void StoppedClicking()
    {
        m_direction = 0;
        Scenes.Find<OBS2_GameController>()?.StopWalkAnimation();
    }

    /// <summary>
    /// The game is halted before the pages come; Begin in TutorialScene is the counterpart that
    /// lets it go on.
    /// </summary>
    public void ShowTutorial()
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        game.Halt();
        game.Add(OBS2_GameController.Tutorial);
    }

    /// <summary>
    /// Without a goal he walks as long as a button is held. With one, a single press is enough: he
    /// waits for a free way, runs to the right and stops at the goal, whatever the finger does
    /// meanwhile.
    /// </summary>
    protected override void OnFrame()
    {
        if (Scenes.Find<OBS2_GameController>() is not OBS2_GameController game) return;
        // The first goal is kept while the button stays down. Taking Lookout.Next anew in each
        // frame could push the end on to a further shadow during the run.
        if (OnClick && Help.Followed is not null) goal ??= Lookout.Next;
        // This holds him back before the first step. Once he walks the way is not asked again, so
        // he does not stop halfway in the light.
        if (goal is not null && !game.IsWalking && Lookout.WayToNext(late: 0) is null) return;
        // A goal overrides the direction with 1, because by then the button may have been let go
        // and m_direction be 0.
        if (OnClick || goal is not null) game.MoveSamaritan(goal is null ? m_direction : 1);
        // Written as a negation because comparing with a null goal gives false: without a goal the
        // method ends here too.
        if (!(game.m_samaritan.X >= goal)) return;
        goal = null;
        StoppedClicking();
    }
}

static class HudScene
{
    public static void Build(Scene scene)
    {
        var hud = new OBS2_HudBehaviour();
        SceneObject left = Walk("Left", Place.BottomLeft(106, 96), Icon.Left, -1, Key.Left, Key.A);
        SceneObject right = Walk("Right", Place.BottomRight(106, 96), Icon.Right, 1, Key.Right, Key.D);
        scene.Add(new Canvas("Hud")
        {
            new SceneObject("Steering") { hud }, left, right,
            new SceneObject("Help button", at: Place.TopLeft(166, 58)) { new RoundButton(Icon.Help, Plum, hud.ShowTutorial, radius: 44) { Once = true } },
            new SceneObject("Help") { hud.Help },
        });
        // It lies on the right button because a shown run goes to the right.
        hud.Help.Add(right, () => hud.IsReady);

        // The button's own action is empty, since walking needs both the press and the release;
        // HoldSignal reports the two to the behaviour.
        SceneObject Walk(string name, Place at, Icon icon, int direction, Key key, Key otherKey)
        {
            var button = new RoundButton(icon, Denim, () => { }, radius: 76) { Key = key, OtherKey = otherKey, Sound = null };
            return new SceneObject(name, at) { button, new HoldSignal(button) { OnDown = () => hud.StartedClicking(direction), OnUp = hud.StoppedClicking } };
        }
    }

    /// <summary>From his face to the inn.</summary>
    public static SceneObject Way(Func<float> share)
    {
        const float Long = 380;
        var bar = new ProgressBar(width: Long, height: 30);
        SceneObject face = new("Face", at: (-Long / 2, 0)) { new Prop(Ui.Centred(Pictures.Face, 62)) };
        face.Add(new EachFrame(() =>
        {
            bar.Value = share();
            // Shares 0, 0.5 and 0.92 put the face at -190, 0 and about 160, while the inn stands
            // at 214. The bar itself takes the whole share.
            face.X = (Math.Clamp(bar.Value, 0, 0.92f) - 0.5f) * Long;                    // he stops before the inn
        }));
        return new SceneObject("Way", at: Place.Top(56))
        {
            bar, new Prop(Ui.Centred(Pictures.SmallInn, 78), at: (214, 4)),
            face,
        };
    }
}

/// <summary>Hide, and run: two pages before the play, and again whenever the child asks.</summary>
static class TutorialScene
{
    const float Foot = -112;

    /// <summary>
    /// Turning past the last page and leading back from either page end in the same Begin, so the
    /// game goes on whichever way the child leaves.
    /// </summary>
    public static void Build(Scene scene)
    {
        var pages = new PageTurner { AtEnd = Begin };
        TutorialPage m_panelOne = new(pages, Texts.Get("hide"), Hiding()), m_panelTwo = new(pages, Texts.Get("run"), Running());
        pages.m_panels = [m_panelOne, m_panelTwo];
        foreach (TutorialPage page in new[] { m_panelOne, m_panelTwo }) page.LeadBack(Begin);
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Pages") { pages, pages.m_panels } });
    }

    static void Begin()
    {
        // Without a running game there is nothing to resume, and the pages stay.
        if (Scenes.Find<OBS2_GameController>() is not OBS2_GameController game) return;
        game.Remove(OBS2_GameController.Tutorial);
        game.GoOn();
    }

    /// <summary>In the light he is caught; the light ends at the rock behind which he hides.</summary>
    static SceneObject Hiding() => TutorialPage.Window(
        new Prop(Pictures.Backdrop), Beam(Coral, 0.85f, at: (-45, 10)), Beam(Sun, 0.6f, at: (335, 10)),
        new Person(Pictures.Samaritan with { Mood = Mood.Surprised }, at: (-270, Foot), scale: 0.85f, Gesture.Afraid, facesLeft: false),
        Robber(-60), new Prop(Ui.Wrong, at: (-345, 86)),
        new Prop(Pictures.Split, at: (0, 0)),
        Hidden(120), Robber(320), new Prop(Ui.Right, at: (226, 86)));

    /// <summary>The robber turns round, the button is held, and the next shadow is reached.</summary>
    static SceneObject Running()
    {
        // In seconds: the robber looks until 1.2, the run starts at 1.7 and ends at 1.7 + 1.3 =
        // 3.0, and the rest up to 4.4 shows him hidden before all begins again.
        const float From = -150, To = 110, Size = 0.85f, Turns = 1.2f, Starts = 1.7f, Runs = 1.3f, Cycle = 4.4f;
        var look = new FigureView(Pictures.Samaritan) { Also = [Gesture.Run] };
        SceneObject runner = new("Runner", at: (From, Foot), scale: 0.85f) { look };
        var robber = Robber(290);
        // The two beams point opposite ways, and one of them is shown at a time, depending on
        // whether the robber has turned.
        SceneObject before = Beam(Sun, 0.6f, at: (300, 10)), after = new Prop(Pictures.Beam(Sun, 0.6f), at: (285, 10));
        SceneObject eyes = Hidden(From), there = Hidden(To);
        SceneObject pressing = new Prop(PointingHand.Look(pressing: true)), pointing = new Prop(PointingHand.Look(pressing: false));
        float now = 0;
        return TutorialPage.Window(
            new Prop(Pictures.Backdrop), after, new Prop(Pictures.Hollow, at: (To, Foot), Size),
            before, new Prop(Pictures.Hollow, at: (From, Foot), Size), runner, eyes, there,
            new Prop(Pictures.Hides['r'].Look, at: (From, Foot - 19), Size), new Prop(Pictures.Hides['r'].Look, at: (To, Foot - 19), Size), robber,
            new Prop(RoundButton.Look(Icon.Right, Denim, 54), at: (-316, -50)), new SceneObject("Hand", at: (-302, -66)) { pressing, pointing },
            new SceneObject("Time")
            {
                new EachFrame(() =>
                {
                    // The remainder starts the next round without losing time: 4.5 becomes 0.1.
                    now = (now + Time.RealDelta) % Cycle;
                    // At 2.35 seconds this is 0.65 / 1.3 = 0.5, which puts the runner at -20.
                    // Clamping yields exactly 0 before the run and exactly 1 after it, and the
                    // comparisons below that choose between eyes, runner and there rely on this.
                    float gone = Math.Clamp((now - Starts) / Runs, 0, 1);
                    bool runs = gone is > 0 and < 1, isTurned = now > Turns;
                    runner.X = float.Lerp(From, To, gone);
                    look.Do(runs ? Gesture.Run : Gesture.Idle);
                    (runner.Active, eyes.Active, there.Active) = (runs, gone == 0, gone == 1);
                    (before.Active, after.Active, robber.View.FacesLeft) = (!isTurned, isTurned, !isTurned);
                    (pressing.Active, pointing.Active) = (runs, !runs);
                }),
            });
    }

    static SceneObject Beam(SKColor colour, float strength, Place at) => new Prop(Pictures.Beam(colour, strength), at, flip: true);

    static Person Robber(float x) => new(Pictures.Robber, at: (x, Foot), scale: 0.85f, facesLeft: true);

    static SceneObject Hidden(float x) => Pictures.Hidden(at: (x, Foot), scale: 0.85f);
}

/// <summary>They have him. Once more, from the last shadow.</summary>
sealed class OBS2_CaughtBehaviour : Component
{
    const float Wait = 0.2f;

    readonly FirstOnly left = new();

    /// <summary>
    /// He is put back and the legs begin while the panel still covers the game. Play resumes after
    /// the short wait, and a second call does nothing.
    /// </summary>
    public void NextHint()
    {
        if (!left.Take()) return;
        OBS2_GameController game = OBS2_GameController.Instance;
        game.CheckPointSamaritan();
        game.StopWalkAnimation();
        game.BeginLegs();
        Object.Later(Wait, () =>
        {
            // Cleared before GoOn, so that the game does not resume with him still marked as
            // caught.
            game.m_caught = false;
            game.Remove(OBS2_GameController.Caught);
            game.GoOn();
        });
    }
}

static class CaughtScene
{
    public static void Build(Scene scene)
    {
        var caught = new OBS2_CaughtBehaviour();
        var again = new SceneObject("Again", at: (0, -222))
        {
            new Beckon(), new RoundButton(Icon.Replay, Olive, caught.NextHint, radius: 62) { Key = Key.Enter, Once = true },
        };
        // The hand needs the finished object to point at, so it is added afterwards and not in the
        // initializer.
        again.Add(WayOn.HandFor(again));
        scene.Add(new Canvas
        {
            Ui.Dimmed(0.45f),
            new SceneObject("Caught")
            {
                caught, new PlayAtStart(Sounds.Effect("harp-down")), new PopIn(), new Panel(820, 570, Texts.Get("caught"), Plum),
                new SceneObject("Picture", at: (0, 74))
                {
                    new SceneWindow(720, 290, [new Prop(Pictures.Backdrop, at: (0, -10), scale: 1.15f), .. Pictures.Found(-138, 1.2f)]),
                },
                new SceneObject("Text", at: (0, -126))
                {
                    new Label(Texts.Get("caught.text"), Ui.Reading(640, 36)), new SpokenText(Texts.Get("caught.text")) { Delay = 0.8f },
                },
                again,
            },
            TopRow.Home(),
        });
    }
}

/// <summary>The three minutes are over.</summary>
static class TimeOverScene
{
    /// <summary>
    /// Trying again loads the Game scene anew; there is no way back into the round that has run
    /// out, so GoOn is not called here.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(new Canvas
    {
        new SceneObject("Sound") { new PlayAtStart(Sounds.Effect("time-up")) },
        new EndPanel(Texts.Get("late"), Texts.Get("late.text"), again: () => Scenes.Load("Game"), leave: () => Scenes.Load(TopRow.Menu),
            why: new Why(Why.Time, [new Prop(Pictures.Backdrop, scale: 0.95f), .. Pictures.Robbed(Why.Ground, 0.72f, x: 110)])) { Active = true },
    });
}

/// <summary>How the story ends, then the party.</summary>
static class FinalScene
{
    public static void Build(Scene scene)
    {
        // Shared by the way on and the home button: whichever is pressed first opens the party,
        // and the other then does nothing.
        var done = new FirstOnly();
        void NextHint()
        {
            if (done.Take()) CongratulationsController.Show("GameSelection");
        }
        scene.Add(new Canvas
        {
            LastPicture.All(),
            new PaperRoll(Place.Top(128))
            {
                new SceneObject("Text") { new Label(Texts.Get("end"), Ui.Reading(PaperRoll.Width - 80, 36)), new SpokenText(Texts.Get("end")) },
            },
            new WayOn(NextHint, WayOn.Corner), TopRow.Home(NextHint),
        });
    }
}
