namespace Kelmo.Games.ACriacao2;

public sealed class CreationDaysTests
{
    public static TheoryData<int> Days => [.. Enumerable.Range(1, Day.Last)];

    /// <summary>Whoever changes a day's text learns here which coin nobody can reach any more.</summary>
    [Theory, MemberData(nameof(Days))]
    public void Each_day_can_be_walked_to_its_end_and_back_for_the_coin_that_was_left_behind(int day)
    {
        using Play play = Start(day);
        AC2_GameController game = AC2_GameController.Instance!;
        Assert.Equal(AC2_GameController.m_maxCoins, Scenes.Objects().Count(it => it.Name == LevelScene.Coin));
        SceneObject first = FairPlayer.NextCoin()!;
        first.Name = "Left behind";
        var fair = new FairPlayer();
        while (!game.IsDone)
        {
            if (FairPlayer.NextCoin() is null) first.Name = LevelScene.Coin;
            Vector2 next = FairPlayer.NextCoin()!.WorldPosition;
            int coins = game.m_coinCount;
            for (double until = Time.RealNow + 60; game.m_coinCount == coins;)
            {
                Assert.True(Time.RealNow < until, $"day{day}.txt: from {game.m_player.Object.Position:0} nobody reaches the coin at {next:0}");
                Assert.True(game.m_canPlay, $"day{day}.txt: who wants the coin at {next:0} falls at {game.m_player.Object.Position:0}");
                fair.Play(play);
                play.Frame();
            }
        }
        play.Until(() => play.CanTap("Next"), seconds: 5);
    }

    static Play Start(int day)
    {
        Play play = Play.Game("creation-days");
        Scenes.Load($"Level{day}");
        play.Until(() => play.CanTap("Next"), seconds: 5);
        play.Wait(1);                                                 // the message has come in
        play.Tap("Next");
        play.Until(() => play.CanTap("Jump"), seconds: 5);
        return play;
    }
}
