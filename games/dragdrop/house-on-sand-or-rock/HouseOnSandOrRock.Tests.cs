namespace Kelmo.Games.DoisFundamentos;

public sealed class HouseOnSandOrRockTests
{
    static DF1_GameManager Manager => DF1_GameManager.instance;

    static DF1_LevelController Level => Scenes.Find<DF1_LevelController>()!;

    /// <summary>Five seconds for each part leave time on the clock. The second house stands on the ground that wasn't chosen.</summary>
    [Theory]
    [InlineData("Sand")]
    [InlineData("Rock")]
    public void A_slow_child_builds_both_houses(string ground)
    {
        using Play play = Begin(ground);
        play.Until(() => play.Scene == "Storm", seconds: 88, meanwhile: () => BuildSlowly(play));
        play.Until(() => play.Scene == "Game", seconds: 15, meanwhile: play.ReadOn);
        play.Until(() => Manager.isPlaying, seconds: 1);
        Assert.Equal((1, ground == "Rock"), (Manager.levelIndex, Manager.sand));
        play.Until(() => play.Scene == "Storm", seconds: 88, meanwhile: () => BuildSlowly(play));
        play.Celebrate(seconds: 20);
    }

    [Fact]
    public void Who_confirms_too_early_loses_no_time()
    {
        using Play play = Begin("Sand");
        play.Until(() => Level.pieceCount == 11, seconds: 60, meanwhile: play.Fairly);
        play.Tap("Confirm");
        int left = Level.secs;
        Picture missing = House.Loose[Scenes.FindAll<DF1_Piece>().Single(piece => piece.canClick).value - 1];
        // A hand brings it.
        Assert.Contains(Scenes.Find("Still missing")!.Tree(), it => it.Components.OfType<Image>().Any(image => image.Picture == missing));
        play.Wait(5);
        Assert.Equal(("Game", left), (play.Scene, Level.secs));
        play.Tap("Next");
        play.Keep(Key.Tab);                                           // it goes on with the next move
        play.Wait(2.1f);
        play.Keep();
        Assert.InRange(Level.secs, left - 3, left - 1);
        play.Until(() => play.Scene == "Storm", seconds: 10, meanwhile: play.Fairly);
    }

    /// <summary>Only a drop on a foreign place is a mistake. A part that is in its place stays there.</summary>
    [Fact]
    public void A_part_stays_only_where_its_number_is()
    {
        using Play play = Begin("Sand");
        DragPiece part = Scenes.FindAll<DF1_Piece>().First(piece => play.CanTap(piece.Object)).Object.Get<DragPiece>();      // some lie under others
        int own = part.Object.Get<DF1_Piece>().value, foreign = own == 4 ? 1 : 4;
        Vector2 home = part.Object.WorldPosition;
        play.Drag(home, new Vector2(-540, 250));
        play.Wait(1);
        Assert.Equal((home, 0, 0), (part.Object.WorldPosition, Level.pieceCount, Manager.mistakes));
        play.Drag(home, Place(foreign));
        play.Wait(1.5f);
        Assert.Equal((home, 0, 1), (part.Object.WorldPosition, Level.pieceCount, Manager.mistakes));
        play.Drag(home, Place(own));
        play.Wait(1);
        play.Drag(Place(own), home);
        play.Wait(1);
        Assert.Equal((Place(own), 1), (part.Object.WorldPosition, Level.pieceCount));
    }

    [Fact]
    public void A_new_try_keeps_the_ground_and_needs_no_hint()
    {
        using Play play = Begin("Rock");
        play.Wait(10);
        Assert.Equal(DF1_LevelController.Seconds, Level.secs);        // the storm waits for the first move
        play.Tap(default(Vector2));
        play.Keep(Key.Tab);                                           // before the first house it waits for who does nothing
        play.Wait(85);
        Assert.True(Manager.isPlaying);
        play.Until(() => play.CanTap("Again"), seconds: 8);
        Assert.False(Manager.isPlaying);
        play.Keep();
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Manager.isPlaying, seconds: 2);
        Assert.Equal((false, 0, DF1_LevelController.Seconds), (Manager.sand, Manager.levelIndex, Level.secs));
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Leave");
        play.Until(() => play.Scene == "Menu", seconds: 2);
        Assert.False(Manager.tutorialDone);
    }

    static Play Begin(string ground)
    {
        Play play = Play.Game("house-on-sand-or-rock");
        play.Tap("Play");
        play.Until(() => play.CanTap(ground), seconds: 3);
        play.Tap(ground);
        play.Until(() => Manager.isPlaying, seconds: 10, meanwhile: play.ReadOn);
        return play;
    }

    static void BuildSlowly(Play play)
    {
        play.Fairly();
        play.Wait(5);
    }

    static Vector2 Place(int number) => Scenes.FindAll<DF1_ParentInfo>().First(place => place.number == number).Object.WorldPosition;
}
