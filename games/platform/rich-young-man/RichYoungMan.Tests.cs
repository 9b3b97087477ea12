using Art;

namespace Kelmo.Games.JovemRico;

public sealed class RichYoungManTests
{
    [Fact]
    public void One_press_is_one_jump_however_long_it_is_held()
    {
        using Play play = Start();
        SceneObject kiro = OJR_GameController.Instance!.m_player.Object;
        float ground = kiro.Y;
        int jumps = 0;
        play.Keep(Key.Space);
        for (bool wasUp = false; Time.Now < 12; play.Frame())
        {
            bool isUp = kiro.Y > ground + 1;
            if (isUp && !wasUp) jumps++;
            wasUp = isUp;
        }
        Assert.Equal(1, jumps);
    }

    [Fact]
    public void The_way_can_be_walked_to_Jesus_and_his_question()
    {
        using Play play = Start();
        OJR_GameController game = OJR_GameController.Instance!;
        for (float furthest = 0, until = 0; game.IsPlaying;)
        {
            if (game.m_player.Object.X > furthest) (furthest, until) = (game.m_player.Object.X, (float)Time.RealNow + 30);
            Assert.True(Time.RealNow < until, $"level.txt: nobody gets on at {furthest:0}");
            game.m_life = OJR_GameController.Lives;
            play.Fairly();
            play.Frame();
        }
        Assert.InRange(game.m_player.Object.X, GameScene.Length - 2, GameScene.Length + 2);
        play.Until(() => play.Scene == "Question", seconds: 3);
    }

    /// <summary>Sees everything a little late, forgets to jump now and then, or lets go of the buttons for a while.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void A_small_child_gets_there_too(int luck)
    {
        const int Late = 8;
        using Play play = Start();
        var lots = new Random(luck);
        var seen = new Queue<Key[]>();
        int forgets = 0, rests = 0;
        play.Until(() => play.Scene == "Question", seconds: 900, meanwhile: () =>
        {
            if (play.CanTap("Again")) play.Tap("Again");
            if (OJR_GameController.Instance is not { IsPlaying: true, m_player: { Enabled: true, m_controller: not null } kiro }) return;
            seen.Enqueue(FairRunner.Steer(kiro, new Vector2(GameScene.Length, 0), lowest: 0.5f, rests: true));
            Key[] keys = seen.Count > Late ? seen.Dequeue() : [];
            if (lots.Next(900) == 0) forgets = 30;
            if (lots.Next(900) == 0) rests = 90;
            play.Keep(rests-- > 0 ? [] : forgets-- > 0 ? [.. keys.Where(key => key != Key.Space)] : keys);
        });
    }

    [Fact]
    public void Who_falls_comes_back_to_a_firm_roof_with_one_life_less_and_all_the_money()
    {
        using Play play = Start();
        OJR_GameController game = OJR_GameController.Instance!;
        SceneObject kiro = game.m_player.Object;
        play.Until(() => game.m_coins > 0, seconds: 10, meanwhile: play.Fairly);
        play.Keep();
        play.Until(() => game.m_player.m_controller.m_collisions.m_below, seconds: 2);
        play.Wait(0.5f);
        Vector2 firm = kiro.Position;
        SceneObject raft = Scenes.Objects().First(it => it.Name == "Board");
        kiro.Position = raft.Position;                                // it moves away: nobody comes back to where it was
        play.Wait(0.5f);
        kiro.Position -= new Vector2(0, 4);
        play.Wait(1.5f);
        Assert.Equal(firm, kiro.Position);
        Assert.Equal(OJR_GameController.Lives - 1, game.m_life);
        Assert.Equal(OJR_GameController.Lives - 1, Scenes.Objects().OfType<Art.HeartRow>().Single().Left);
        Assert.Equal(game.m_coins, Scenes.Objects().OfType<Art.Tally>().Single().Count);
    }

    [Fact]
    public void Who_falls_without_having_jumped_cannot_jump_in_the_air()
    {
        using Play play = Start();
        OJR_KiroMovement kiro = OJR_GameController.Instance!.m_player;
        SceneObject raft = Scenes.Objects().First(it => it.Name == "Board");
        kiro.Object.Position = raft.Position + new Vector2(0, 3);
        play.Wait(0.1f);
        float height = kiro.Object.Y;
        play.Press(Key.Space, 0.1f);
        Assert.True(kiro.Object.Y < height);
        play.Until(() => kiro.m_controller.m_collisions.m_below, seconds: 2);
        play.Press(Key.Space, 0.2f);
        Assert.True(kiro.m_velocity.Y > 0);
    }

    [Fact]
    public void After_the_last_life_he_sits_under_his_money_and_may_try_again()
    {
        using Play play = Start();
        OJR_GameController game = OJR_GameController.Instance!;
        SceneObject snake = Scenes.Find("Snake")!;
        Vector2 start = game.m_player.Object.Position;
        for (int lives = OJR_GameController.Lives; lives > 0; lives--)
        {
            Assert.Equal(lives, game.m_life);
            game.m_player.Object.Position = snake.WorldPosition;
            play.Wait(0.1f);
            if (lives > 1) game.m_player.Object.Position = start;
            play.Wait(0.2f);
        }
        Assert.NotNull(Scenes.Find("Heap"));
        game.Arrive();                                                // the first end counts
        play.Until(() => play.Sees("Oops!"), seconds: 3);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => OJR_GameController.Instance is { m_life: OJR_GameController.Lives, m_coins: 0 }, seconds: 3);
        play.Until(() => play.CanTap("Jump"), seconds: 3);            // nobody has to be told again how to play
        Assert.Equal("Game", play.Scene);
    }

    [Theory, InlineData("Yes", "No", "HappyKiro"), InlineData("No", "Yes", "SadKiro")]
    public void The_first_answer_counts(string first, string second, string leadsTo)
    {
        using Play play = Play.Game("rich-young-man");
        Scenes.Load("Question");
        play.Until(() => play.CanTap(first), seconds: 3);
        Vector2 other = play.PlaceOf(second);
        play.Tap(first);
        play.Tap(other);
        play.Until(() => play.Scene == leadsTo, seconds: 8);
        if (leadsTo == "SadKiro") play.Until(() => play.Scene == "Question", seconds: 10);
    }

    [Theory, InlineData("Question", "HappyKiro"), InlineData("SadKiro", "Question")]
    public void What_leads_on_by_itself_lets_the_voice_finish(string from, string next)
    {
        using Play play = Play.Game("rich-young-man");
        Scenes.Load(from);
        play.Wait(1);
        if (from == "Question") play.Tap("Yes");
        play.Wait(0.2f);
        SpokenSign sign = Scenes.Objects().OfType<SpokenSign>().Single();
        bool speaks = sign.IsSpeaking;
        Assert.True(speaks);
        play.Until(() => play.Scene == next, seconds: 12, meanwhile: () => speaks = sign.IsSpeaking);
        Assert.False(speaks);
    }

    [Fact]
    public void An_answer_gleams_while_the_pointer_is_over_it()
    {
        using Play play = Play.Game("rich-young-man");
        Scenes.Load("Question");
        play.Until(() => play.CanTap("Yes"), seconds: 3);
        bool Gleams(string answer) => Scenes.Find(answer)!.Child("Gleam")!.Active;
        play.Move(play.PlaceOf("Yes"));
        play.Frame();
        Assert.True(Gleams("Yes") && !Gleams("No"));
        play.Move(play.PlaceOf("No"));
        play.Frame();
        Assert.True(Gleams("No") && !Gleams("Yes"));
    }

    [Fact]
    public void Grumo_looks_at_Kiro()
    {
        using Play play = Start();
        SceneObject grumo = Scenes.Find("Grumo")!, kiro = OJR_GameController.Instance!.m_player.Object;
        foreach (float aside in new[] { -2f, 2 })
        {
            kiro.Position = grumo.WorldPosition + new Vector2(aside, 0.5f);
            play.Wait(0.1f);
            Assert.Equal(aside < 0, grumo.Child("Look")!.Get<AnimalView>().FacesLeft);
        }
    }

    static Play Start()
    {
        Play play = Play.Game("rich-young-man");
        play.Tap("Play");
        play.Until(() => play.CanTap("Jump"), seconds: 30, meanwhile: play.ReadOn);
        return play;
    }
}
