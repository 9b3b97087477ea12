namespace Brotevo;

/// <summary>Listens to everybody, answers rightly, and jumps where the ground ends or goes up.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Look = 1.3f;

    /// <summary>From a standing start one only comes over if the button is held all the way.</summary>
    const float OverWater = 0.8f, InAir = 1.1f;

    /// <summary>Some water is crossed from a standing start, other from a run-up: whoever has fallen in tries both.</summary>
    bool leaps, wasInWater;

    public void Play(IHand hand)
    {
        if (hand.Scene == BaseLaboratorySelection.Scene) Listen(hand);
        else if (Scenes.Find<BrotevoPlayer>() is BrotevoPlayer runner && HudManager.Instance is not null) Run(hand, runner);
        else if (Scenes.Find<KiroController>() is KiroController kiro && HudManager.Instance is not null) Go(hand, kiro);
    }

    static void Listen(IHand hand)
    {
        if (Scenes.Find("Title") is not null) hand.Tap(new Vector2(0, 100));
        else if (Scenes.Find<BaseLaboratorySelection>() is { IsGlassOpen: true }) hand.Tap("Glass");
    }

    void Go(IHand hand, KiroController kiro)
    {
        if (kiro.IsCarriedBack && !wasInWater) leaps = !leaps;
        wasInWater = kiro.IsCarriedBack;
        if (Scenes.FindAll<NpcBehaviour>().Select(npc => npc.Asked).FirstOrDefault(asked => asked is not null) is Question question) Answer(hand, question);
        else if (IsAsked(hand)) return;
        else if (Scenes.FindAll<Moment>().Any(it => it.WantsJump)) hand.Press(Key.Space);
        else if (kiro.m_playerState == KiroController.PlayerStates.Talking) return;
        else if (WaitsForRaft(kiro)) hand.Wait(0.05f);
        else if (!hand.HasKeys && FliesOverWater(kiro)) return;       // a leap of one tap ends where it should
        else if (kiro.StandsBeforeWater && leaps)
        {
            hand.Press(Key.Space);
            if (hand.HasKeys) hand.Press(Key.Right, OverWater);
            else hand.Wait(InAir);
        }
        else if (ShouldJump(kiro) || (!hand.HasKeys && IsStopped(kiro))) hand.Press(Key.Space);
        else hand.Press(Key.Right, 0.08f);
    }

    /// <summary>Strikes whoever is close, and jumps over what lies in the way.</summary>
    static void Run(IHand hand, BrotevoPlayer runner)
    {
        if (Scenes.FindAll<NpcBehaviour>().Select(npc => npc.Asked).FirstOrDefault(asked => asked is not null) is Question question) Answer(hand, question);
        else if (IsAsked(hand) || runner.m_playerState == BrotevoPlayer.PlayerStates.Talking) return;
        else if (RunnerScene.IsSomebodyClose()) hand.Press(Key.Right);
        else if (Scenes.FindAll<ArrowBehaviour>().Any(pebble => pebble.Object.X - runner.Object.X is > 0 and < 3)) hand.Press(Key.Down);
        else if (runner.m_playerState == BrotevoPlayer.PlayerStates.None || IsObstacleNear(runner)) hand.Press(Key.Space);
    }

    /// <summary>Taps what a moment waits for.</summary>
    static bool IsAsked(IHand hand)
    {
        if (Scenes.FindAll<Moment>().FirstOrDefault(it => it.Wanted is not null) is not { Wanted: SceneObject wanted }) return false;
        if (hand.CanTap(wanted)) hand.Tap(wanted);
        return true;
    }

    static bool IsObstacleNear(BrotevoPlayer runner) =>
        Colliders.Ray(runner.Object.WorldPosition + new Vector2(0, 0.4f), Vector2.UnitX, 1.8f, LayerMask.Of(Layers.Still))
            is { Collider.Object.Tag: Tags.OBSTACLE_TAG };

    static void Answer(IHand hand, Question question)
    {
        string right = question.Answers.First(answer => answer.IsCorrect).Description;
        QuizOptionPanelBehaviour? option = Scenes.FindAll<QuizOptionPanelBehaviour>().FirstOrDefault(it => it.m_text.Text == right);
        if (option is not null && hand.CanTap(option.m_answerButton)) hand.Tap(option.m_answerButton);
    }

    static bool FliesOverWater(KiroController kiro) => kiro is { m_grounded: false, OnSwimming: false }
        && Colliders.Ray(kiro.Object.WorldPosition, -Vector2.UnitY, 20, LayerMask.Of(Layers.Ground)) is Hit hit && CliffRestarter.IsAt(hit.Point + new Vector2(0, 0.3f));

    /// <summary>Who has only a mouse runs into no thorns.</summary>
    static bool IsStopped(KiroController kiro) => kiro.m_grounded && kiro.Get<Controller2D>().Ahead(1).IsAtBrink;

    static bool ShouldJump(KiroController kiro)
    {
        if (kiro.OnSwimming) return kiro.m_velocity.Y < 1;
        if (!kiro.m_grounded) return false;
        Vector2 feet = kiro.Object.WorldPosition;
        LayerMask ground = LayerMask.Of(Layers.Ground);
        bool isWall = Colliders.Ray(feet + new Vector2(0, 0.5f), Vector2.UnitX, Look, ground) is not null;
        bool isAbyss = Colliders.Ray(feet + new Vector2(0.9f, 0.5f), -Vector2.UnitY, 3, ground) is null || CliffRestarter.IsAt(feet + new Vector2(0.9f, -0.6f));
        return isWall || isAbyss;
    }

    /// <summary>Steps on when it is at the bank, and off when it is at the other one.</summary>
    static bool WaitsForRaft(KiroController kiro)
    {
        float x = kiro.Object.WorldPosition.X;
        foreach (CableWayMovement way in Scenes.FindAll<CableWayMovement>())
        {
            float raft = way.Cabin.WorldPosition.X, half = way.Cabin.Get<BoxCollider>().Size.X / 2;
            float from = way.InitialPosition.WorldPosition.X - half, to = way.FinalPosition.WorldPosition.X + half;
            if (x < from - 1 || x > to || x > raft + half) continue;      // who has got ahead of it runs on
            bool isOn = MathF.Abs(x - raft) < half;
            if (isOn) return x > raft && raft + half < to - 0.3f;
            bool standsBeforeHim = raft - half < x + Look && Scenes.FindAll<GoesWithKiro>().Any(it => it.way == way && it.Careful > 0);
            return raft - half > from + 0.3f && !standsBeforeHim;
        }
        return false;
    }
}
