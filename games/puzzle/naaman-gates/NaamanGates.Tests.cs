namespace Kelmo.Games.HistoriaNaama2;

public sealed class NaamanGatesTests
{
    const string Game = "naaman-gates";

    /// <summary>Whatever is moved in whatever order: a phase is lost, or what is left leads on. Who changes a phase is told here what went wrong.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void No_order_of_moves_gets_a_phase_stuck(int phase)
    {
        var seen = new HashSet<string>();
        var open = new Queue<string[]>([[]]);
        int won = 0;
        while (open.TryDequeue(out string[]? moves))
        {
            using Play play = Begin(phase);
            HN2_FaseManager now = play.Find<HN2_GameManager>().Current;
            foreach (string name in moves) Move(play, now, name);
            if (now.IsLost || now.IsWon || !seen.Add(Look(now))) continue;
            foreach (Gate gate in now.allGates.Where(gate => gate.CanMove)) open.Enqueue([.. moves, gate.Object.Name]);
            play.Until(() => now.IsWon, seconds: 40, meanwhile: play.Fairly, words: $"phase {phase} can be won after {string.Join(", ", moves)}");
            won++;
        }
        Assert.True(won > 0);
    }

    /// <summary>Each wrong gate costs one life, however often something is tapped afterwards.</summary>
    [Theory, InlineData(1, "Door"), InlineData(2, "Gate 1"), InlineData(2, "Gate 2"), InlineData(3, "Gate to Naaman"), InlineData(4, "Gate 2"), InlineData(4, "Gate 3"), InlineData(6, "Near gate")]
    public void A_wrong_gate_costs_one_life_and_the_phase_begins_again(int phase, string wrong)
    {
        using Play play = Begin(phase);
        HN2_FaseManager now = play.Find<HN2_GameManager>().Current;
        Move(play, now, wrong);
        play.Until(() => now.IsLost, seconds: 8);
        Assert.DoesNotContain(now.allGates, gate => gate.CanMove);
        play.Until(() => play.CanTap("Again"), seconds: 5);
        Assert.Equal(HN2_GameManager.FirstLifes - 1, HN2_GameManager.lifes);
        play.Tap("Again");
        play.Wait(1);
        Assert.Equal((phase, 1f), (HN2_GameManager.currentLevel, Time.Scale));
        Assert.True(play.Find<HN2_GameManager>().Current.IsOn);
    }

    [Fact]
    public void Who_taps_all_hatches_at_once_meets_the_snakes()
    {
        using Play play = Begin(4);
        HN2_FaseManager now = play.Find<HN2_GameManager>().Current;
        foreach (int gate in new[] { 2, 0, 1 }) play.Tap(Camera.ToScreen(Room.MiddleOf(Scenes.Find($"Gate {gate}")!)));
        play.Until(() => now.IsLost, seconds: 8);
    }

    [Fact]
    public void The_door_before_the_fire_costs_a_life_only_while_no_water_can_come()
    {
        using Play play = Begin(5);
        HN2_FaseManager now = play.Find<HN2_GameManager>().Current;
        Move(play, now, "First sluice");
        Move(play, now, "Door");
        Assert.True(now.IsLost);
    }

    [Fact]
    public void A_hand_shows_the_gate_in_the_phase_that_was_lost_and_not_in_the_next_one()
    {
        using Play play = Begin(2);
        Move(play, play.Find<HN2_GameManager>().Current, "Gate 1");
        play.Until(() => play.CanTap("Again"), seconds: 8);
        play.Tap("Again");
        play.Until(() => Scenes.FindAll<Art.PointingHand>().Any(), seconds: 10);
        play.Until(() => HN2_GameManager.currentLevel == 3 && play.Find<HN2_GameManager>().Current.IsOn, seconds: 40, meanwhile: play.Fairly);
        play.Until(() => Scenes.FindAll<Hops>().Any(), seconds: 15);
        Assert.Empty(Scenes.FindAll<Art.PointingHand>());
    }

    /// <summary>Also for who came from the first gates, whose helping hand still looks for one of them.</summary>
    [Theory, InlineData(4, "Gate 2"), InlineData(1, "Gate 1")]
    public void The_last_life_ends_the_walk_and_the_next_one_begins_at_the_first_gate(int from, string wrong)
    {
        using Play play = Begin(from);
        play.Until(() => HN2_GameManager.currentLevel > 1 && play.Find<HN2_GameManager>().Current.IsOn, seconds: 20, meanwhile: play.Fairly);
        HN2_GameManager.lifes = 1;
        Move(play, play.Find<HN2_GameManager>().Current, wrong);
        play.Until(() => play.Sees("No hearts left"), seconds: 8);
        play.Tap("Again");
        play.Wait(1);
        Assert.Equal((1, HN2_GameManager.FirstLifes), (HN2_GameManager.currentLevel, HN2_GameManager.lifes));
    }

    /// <summary>Whichever of the three doors he goes through.</summary>
    [Theory, InlineData(2, 3), InlineData(3, 3)]
    public void The_heart_on_the_way_gives_a_life_up_to_three(int before, int after)
    {
        var doors = new HashSet<float>();
        for (int luck = 1; doors.Count < 3; luck++)
        {
            using Play play = Begin(2, luck);
            if (!doors.Add(play.Find<HN2_GameManager>().Current.pathToVictory[0])) continue;
            HN2_GameManager.lifes = before;
            play.Until(() => HN2_GameManager.currentLevel == 3, seconds: 20, meanwhile: play.Fairly);
            Assert.Equal(after, HN2_GameManager.lifes);
            Assert.Empty(Scenes.Tagged(HN2_Player.Heart));
        }
    }

    [Fact]
    public void A_gate_that_slides_goes_with_the_finger_and_jumps_back_from_the_wrong_side()
    {
        using Play play = Begin(1);
        SceneObject gate = Scenes.Find("Trapdoor")!;
        Vector2 home = gate.WorldPosition, finger = Camera.ToScreen(home) + new Vector2(-150, 0);
        play.Drag(finger, finger + new Vector2(-20, 0));              // taken at its left end, it doesn't jump under the finger
        Assert.Equal(home.X - 20, gate.WorldPosition.X, 1f);
        play.Drag(finger, finger + new Vector2(120, 0));
        play.Wait(0.1f);
        Assert.Equal(home, gate.WorldPosition);

        play.Drag(finger, finger + gate.Get<HN2_GateDragBehaviour>().Way * 0.4f);
        play.Wait(1);
        Assert.False(gate.Get<HN2_GateDragBehaviour>().CanMove);      // that was meant as open
    }

    /// <summary>After a short rub it looks open.</summary>
    [Fact]
    public void A_slanted_gate_goes_on_by_itself()
    {
        using Play play = Begin(3);
        Gate gate = Scenes.Find("Gate to the fire")!.Get<HN2_GateDiagonalDragBehaviour>();
        Vector2 finger = Camera.ToScreen(gate.Object.Find<Image>()!.Middle);
        play.Drag(finger, finger - new Vector2(60, 0), seconds: 0.2f);
        Assert.True(gate.CanMove);
        play.Wait(0.5f);
        Assert.False(gate.CanMove);
    }

    static Play Begin(int phase, int luck = 1)
    {
        Play play = Play.Game(Game, luck: luck);
        play.Wait(0.1f);
        HN2_GameManager.currentLevel = phase;
        Scenes.Load("Game");
        play.Wait(0.3f);
        return play;
    }

    /// <summary>Moves a gate and waits until what it lets out has come.</summary>
    static void Move(Play play, HN2_FaseManager phase, string name)
    {
        if (phase.allGates.FirstOrDefault(gate => gate.Object.Name == name && gate.CanMove) is not Gate gate) return;
        FairPlayer.Move(play, gate);
        play.Wait(phase.faseID == 1 && name == "Trapdoor" ? 0.2f : 4);
    }

    static string Look(HN2_FaseManager phase)
    {
        IEnumerable<string> gates = phase.allGates.Select(gate => $"{gate.CanMove}{gate.IsCounted}{(gate as HN2_GateClickBehaviour)?.IsAtStart}");
        return $"{string.Join(" ", gates)} {phase.obstaclesDone.Count}{phase.Object.Find<HN2_Fase5Manager>()?.fireIsGone}";
    }
}
