/*
 * Plays the walk from its beginning and checks how friends are met, asked and spelled. Begin
 * brings each test to the moment when Jesus walks; from there play.Fairly spells where a test
 * needs progress, and is left out where the child should do nothing. Game and Jesus are looked up
 * anew at each use, so they can only be read while the game scene is there.
 */
namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

public sealed class DiscipleNamesWalkTests
{
    static GameManagerEigthNine Game => Scenes.Find<GameManagerEigthNine>()!;

    static JesusBehaviour Jesus => (JesusBehaviour)Scenes.Find("Jesus")!;

    /// <summary>Two at once, and one of them would never come along.</summary>
    [Fact]
    public void Jesus_meets_one_friend_after_the_other_and_each_joins_the_row()
    {
        using Play play = Begin();
        for (int friend = 1; friend <= Disciples.All.Count; friend++)
        {
            play.Until(() => Game.IsPlaying, seconds: 8);
            // Found counts on meeting, added only after spelling, so between the two they differ
            // by one: with the third friend it is 3 and 2, and he is Disciples.All[2].
            Assert.Equal((friend, friend - 1, Disciples.All[friend - 1]), (Game.m_discipulosFound, Jesus.m_discipulosAdded, Game.Now));
            Assert.Equal(Game.Now!.Name.En.Length, Game.Letters.Count);
            play.Until(() => Jesus.m_discipulosAdded == friend, seconds: 60, meanwhile: play.Fairly);
        }
        play.Until(() => play.Scene == EndScene.SCENE_NAME, seconds: 8);
    }

    /// <summary>Any tap closes it, and the letters can be taken again. On the way there is nobody to ask.</summary>
    [Fact]
    public void Only_the_friend_whose_name_is_spelled_gives_a_tip()
    {
        using Play play = Begin();
        Assert.False(play.CanTap("Tip"));
        play.Until(() => Game.IsPlaying, seconds: 8);
        play.Tap("Tip");
        play.Until(() => play.Sees("fisherman"), seconds: 2);
        play.Wait(1);
        Assert.False(Game.IsPlaying);
        play.Tap(default(Vector2));
        play.Wait(0.2f);
        Assert.True(Game.IsPlaying);
        play.Until(() => Jesus.m_discipulosAdded == 1, seconds: 60, meanwhile: play.Fairly);
        Assert.False(play.CanTap("Tip"));
    }

    /// <summary>Who has to copy learns no name. Asking him doesn't spell it either.</summary>
    [Fact]
    public void From_the_fourth_name_on_only_who_got_stuck_sees_its_letters()
    {
        using Play play = Begin();
        // Asks the current word each time, since every friend brings a new one. Any box is enough:
        // in the second and third name the letters appear one after another.
        bool Seen() => Game.Word!.Boxes.Any(box => box.Object.Child("Wanted") is not null);
        for (int friend = 1; friend <= 4; friend++)
        {
            play.Until(() => Game.m_discipulosFound == friend && Game.IsPlaying, seconds: 60, meanwhile: play.Fairly);
            Assert.Equal(friend < 4, Seen());
        }
        play.Tap("Tip");
        play.Wait(1);
        play.Tap(default(Vector2));
        // Nobody plays from here on, which is what makes the child count as stuck. After these 20
        // seconds the boxes must still be empty; the letters may come only once Led.HasLost is
        // true.
        play.Wait(20);
        Assert.False(Seen());
        play.Until(() => Led.HasLost, seconds: 20);
        play.Wait(1);
        Assert.All(Game.Word!.Boxes, box => Assert.Single(box.Object.Children, it => it is { Name: "Wanted", Alpha: 1 }));
        play.Until(() => Game.m_discipulosFound == 5 && Game.IsPlaying, seconds: 60, meanwhile: play.Fairly);
        play.Wait(1);
        Assert.False(Seen());
    }

    static Play Begin()
    {
        // Fair play also carries the game through whatever comes before the walk, so tests needn't
        // tap their way there.
        Play play = Play.Game("disciple-names-walk");
        play.Until(() => Scenes.Find("Jesus") is JesusBehaviour { IsWalking: true }, seconds: 20, meanwhile: play.Fairly);
        return play;
    }
}
