namespace Brotevo;

/// <summary>Left and right for one thumb, up for the other. During a question two answers come up in their place.</summary>
static class ControlsPanel
{
    /// <summary>So much higher the panel lies during a question.</summary>
    const float Raised = 114;

    static readonly Place leftAt = Place.BottomLeft(96, 96), rightAt = Place.BottomLeft(266, 96), jumpAt = Place.BottomRight(104, 100);

    static HudManager Hud => HudManager.Instance;

    static KiroController? Kiro => Scenes.Find<KiroController>();

    /// <summary>What carries him now: until it has come to a bank he has nothing to do.</summary>
    static GoesWithKiro? Ride => Scenes.FindAll<GoesWithKiro>().FirstOrDefault(it => it.HasKiro);

    /// <param name="isSteered">Not where Kiro runs by himself: there he also strikes and has a shield.</param>
    public static SceneObject Make(bool isSteered = true)
    {
        SceneObject attack = Press("Attack", isSteered ? Place.BottomRight(270, 96) : leftAt, Icon.Throw, Coral, () => Hud.OnAttackButtonPressed(), Key.Right);
        SceneObject defend = Press("Defend", isSteered ? Place.BottomRight(400, 80) : rightAt, Icon.Shield, Denim, () => Hud.OnDefendButtonPressed(), Key.Down);
        var jump = new EarlyPress(() => Hud.OnJumpButtonPressed());
        var jumping = new SceneObject("Jump", jumpAt)
        {
            jump, new OnPressButton(Icon.Jump, Olive, jump.Press, 72) { Key = Key.Space, OtherKey = Key.Up, Sound = null },
        };
        var running = new SceneObject("Running") { jumping, attack, defend };
        if (isSteered)
        {
            var right = new HeldButton("Right", rightAt, Icon.Right, () => Hud.OnRightButtonPressed(), Key.Right, Key.D, Hold);
            var left = new HeldButton("Left", leftAt, Icon.Left, () => Hud.OnLeftButtonPressed(), Key.Left, Key.A, Hold);
            running.Add([left, right]);
            jumping.Add(new LeapOn(() => right.IsHeld ? 1 : left.IsHeld ? -1 : 0, () => Kiro is { OnSwimming: false, m_grounded: true }, Crosses)
            {
                Left = () => Hud.OnLeftButtonPressed(), Right = () => Hud.OnRightButtonPressed(), Swims = () => Kiro is { OnSwimming: true },
                IsThrown = () => Kiro is { OnTrampolin: true }, Turns = side => Kiro?.IsOnBank == true ? 1 : side,
            });
            running.Add(new SceneObject("Help") { Help(right, jumping) });
        }
        else running.Add(new SceneObject("Help") { RunnerScene.Help(jumping, attack) });
        SceneObject one = AnswerCard.Make(Place.Bottom(364 - Raised, -434), Apricot), two = AnswerCard.Make(Place.Bottom(364 - Raised, 434), Sky);
        var virtue = new Label("", Ui.Title(30));
        var theme = new SceneObject("Virtue", at: Place.Bottom(46 - Raised, -470), active: false) { virtue };
        var voice = new SpokenText { WaitsToBeAsked = true };         // else it repeats the last answers when the buttons are back
        return new SceneObject("Controls")
        {
            new PanelControllerBehaviour
            {
                m_optionOne = one.Get<QuizOptionPanelBehaviour>(),
                m_optionTwo = two.Get<QuizOptionPanelBehaviour>(),
                m_btnAttack = attack,
                m_btnDefend = defend,
                m_themeText = virtue,
                voice = voice,
                m_runningMode = [running],
                m_quizMode = [one, two, theme],
            },
            voice, running, one, two, theme, new SceneObject("How to choose", order: 5) { HowToChoose(one, two, voice) },
        };
    }

    /// <summary>Which button helps now?</summary>
    static PressHere Help(SceneObject right, SceneObject jumping)
    {
        var help = new PressHere(patience: 6, first: 1);
        help.Add(jumping, () => Scenes.FindAll<Moment>().Any(it => it.WantsJump), patience: 0);
        help.Add(right, () => Ride is { IsThere: true } || Kiro is { OnSwimming: true }, patience: 0.5f);
        help.Add(jumping, () => Kiro?.StandsBeforeWater == true, patience: 0.3f, besides: true);
        SteerButtons.Ask(help, () => Ride is null && Kiro is { OnSwimming: false } ? Scenes.Find<Controller2D>() : null, right, jumping);
        return help;
    }

    /// <summary>Once both answers have been read they hop: they can be pressed, and which is right stays open.</summary>
    static IdleHelp HowToChoose(SceneObject one, SceneObject two, SpokenText voice) =>
        IdleHelp.HowToChoose([one, two], () => one.IsActive && two.IsActive && !one.Get<QuizOptionPanelBehaviour>().m_alreadyAnswered && !voice.IsSpeaking, first: 1);

    /// <summary>What he can jump over, a vine that he can catch, or a leaf on wild water that throws him on.</summary>
    static Crossing? Crosses(float side)
    {
        const float Thrown = 8, Jumps = 4.8f;
        if (Kiro is not KiroController kiro) return null;
        Vector2 foot = kiro.Object.WorldPosition;
        if (Colliders.InBox(foot + new Vector2(side * 3, 2), new(4, 4)).Any(it => it.Object.FindAbove<CipoMovement>() is not null)) return Crossing.ToTheEnd;
        var he = new Jumper(kiro.Get<BoxCollider>(), side, LayerMask.Of(Layers.Ground))
        {
            Slides = kiro.m_accelerationTimeAir, Shuns = CliffRestarter.IsAt, Reach = kiro.OnTrampolin ? Thrown : Jumps, Foothold = 0.15f,
        };
        bool reachesBank = kiro.OnTrampolin && he.ReachesBank;
        return !reachesBank && LeafBefore(foot, side) is Collider leaf ? Crossing.Onto(he, leaf) : Crossing.Ahead(he);
    }

    /// <summary>The next one, not that from which he is just thrown up.</summary>
    static Collider? LeafBefore(Vector2 foot, float side) => Colliders.InBox(foot + new Vector2(side * 2.6f, 0.2f), new(4.4f, 3.4f))
        .Where(it => it.Object.Find<Trampoline_Effect>() is not null && CliffRestarter.IsAt(it.Bounds.Middle - new Vector2(0, 2)))
        .Where(it => (it.Bounds.Middle.X - foot.X) * side > 1.2f)
        .MinBy(it => MathF.Abs(it.Bounds.Middle.X - foot.X));

    static ButtonInputs Hold(Button button, Action act) => new(button, act);

    static SceneObject Press(string name, Place at, Icon icon, SKColor colour, Action act, Key key) =>
        new(name, at, active: false) { new OnPressButton(icon, colour, act, radius: 62) { Key = key } };
}
