namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Five small moving pictures: to the beach, walk, jump, what a shark does, and how to be gone before.</summary>
sealed class NP2_TutorialManager : PageTurner
{
    const float Size = 0.84f, Feet = -52, Start = -210, Edge = -54, Across = 120;

    readonly Action begin;

    public NP2_TutorialManager(Action begin)
    {
        this.begin = begin;
        m_panels = [Panel("goal", Goal()), Panel("walk", Walk()), Panel("jump", Jump()), Panel("shark", Bite()), Panel("escape", Escape())];
    }

    public void DestroyThis()
    {
        Object.Destroy();
        begin();
    }

    protected override void OnLastPanelDone() => DestroyThis();

    TutorialPage Panel(string text, params SceneObject[] scene) =>
        new(this, Texts.Get(text), TutorialPage.Window([new SceneObject("Sea") { Sea.Water() }, .. scene]));

    /// <summary>Planks lead to the beach, where friends wave.</summary>
    static SceneObject[] Goal() =>
    [
        new Prop(Pictures.Shore, at: (236, 0)),
        SmallPlank(-290, -60, 0), SmallPlank(-148, -20, 1), SmallPlank(-6, -64, 2), SmallPlank(134, -24, 3),
        new Person(Cast.Paul, at: (-290, -62), Size, Gesture.Wave, facesLeft: false),
        new Person(Cast.Julius, at: (296, -34), scale: 0.7f, Gesture.Wave, facesLeft: true),
        new Person(Cast.Children[1], at: (348, -84), scale: 0.7f, Gesture.Cheer, facesLeft: true),
    ];

    /// <summary>A hand pushes the stick: he walks to the edge.</summary>
    static SceneObject[] Walk()
    {
        var rest = new Vector2(-318, -54);
        SceneObject stick = new Prop(SteerCross.KnobLook, at: (rest.X, rest.Y), scale: 0.55f), pushed = new("Pushed", at: (rest.X + 40, rest.Y));
        Person paul = Paul();
        return [Plank(-130, 0), Plank(144, 1), new Prop(SteerCross.KnobPlate, at: (rest.X, rest.Y), scale: 0.5f), stick, pushed, paul, new GuidedHand(Show)];

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (paul.Position, stick.Position) = (new Vector2(Start, Feet), rest);
            yield return hand.Drag(stick, pushed, seconds: 0.3f);
            paul.View.Do(Gesture.Walk);
            yield return paul.SlideTo(new Vector2(Edge, Feet), 1.1f, Ease.Linear);
            paul.View.Do(Gesture.Idle);
            stick.Position = rest;
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>It presses the button: he jumps.</summary>
    static SceneObject[] Jump()
    {
        SceneObject button = Button(), right = Right();
        Person paul = Paul();
        return [Plank(-130, 0), Plank(144, 1), button, paul, right, new GuidedHand(Show)];

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (paul.Position, right.Active) = (new Vector2(Edge, Feet), false);
            yield return hand.Tap(button);
            yield return Hop(paul);
            right.Active = true;
            yield return Wait.Seconds(1.2f);
        }
    }

    /// <summary>The shark comes, the plank goes down, and a heart breaks.</summary>
    static SceneObject[] Bite()
    {
        SceneObject shark = Shark(), plank = Plank(-130, 0), heart = new Prop(Why.Heart, at: (20, 62), scale: 0.9f, active: false);
        SceneObject water = new Prop(Pictures.Ripples, at: (-130, Feet - 12), scale: 1.05f, active: false);
        Person paul = Paul(Gesture.Struggle);
        return [shark, plank, Plank(144, 1), paul, water, heart, new("Story") { new Retold(Show) }];

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                (paul.Position, plank.Alpha, water.Active, heart.Active) = (new Vector2(-130, Feet), 1, false, false);
                paul.View.Do(Gesture.Idle);
                yield return Pass(shark, plank);
                paul.View.Do(Gesture.Struggle);
                plank.FadeTo(0, 0.4f);
                heart.Active = water.Active = true;
                yield return paul.SlideTo(new Vector2(-130, Feet - 40), 0.7f);
                yield return Wait.Seconds(1.8f);
            }
        }
    }

    /// <summary>When it comes this time, he has jumped on.</summary>
    static SceneObject[] Escape()
    {
        SceneObject shark = Shark(), plank = Plank(-130, 0), button = Button(), right = Right();
        Person paul = Paul();
        return [shark, plank, Plank(144, 1), button, paul, right, new GuidedHand(Show)];

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (paul.Position, right.Active) = (new Vector2(Edge, Feet), false);
            Tween comes = Pass(shark, plank);
            yield return hand.Tap(button);
            yield return Hop(paul);
            yield return comes;
            right.Active = true;
            yield return Wait.Seconds(1.6f);
        }
    }

    /// <summary>It shakes the plank and swims away again.</summary>
    static Tween Pass(SceneObject shark, SceneObject plank)
    {
        var (far, near) = (new Vector2(-560, 34), new Vector2(-190, 34));
        (shark.Position, shark.Angle) = (far, 0);
        Tween comes = shark.SlideTo(near, 2.2f, Ease.Linear);
        comes.Then(() => plank.ShakeAngle(6, 0.6f));
        shark.Later(2.3f, () => shark.SlideTo(far, 1.4f, Ease.InQuad));
        return comes;
    }

    static Tween Hop(Person paul) => paul.JumpTo(paul.Parent!.ToWorld(new Vector2(Across, Feet)), 70, NP2_PlayerBehaviour.timeJump);

    static Person Paul(params Gesture[] also) => new(Cast.Paul, at: (Start, Feet), scale: Size, also: [Gesture.Walk, .. also], facesLeft: false);

    static SceneObject Shark() => new("Shark", at: (-560, 34), scale: 0.7f) { SharkLook.Swimming() };

    static SceneObject Plank(float x, int letter) => new Prop(Pictures.Plank(Wreck.Lies.Flat, letter), at: (x, Feet - 6));

    static SceneObject SmallPlank(float x, float y, int letter) => new Prop(Pictures.Plank(Wreck.Lies.Flat, letter), at: (x, y), scale: 0.5f);

    static SceneObject Button() => new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 50), at: (322, -62));

    static SceneObject Right() => new Prop(Ui.Right, at: (222, 70), scale: 1.5f, active: false);
}
