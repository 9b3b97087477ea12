namespace Kelmo.Games.DodeViziVidudade1;

/// <summary>
/// A day in Jericho, from the gate at dawn to the road in the evening. A little dog is lost in all seven pictures, and finds its
/// master in the last one.
/// </summary>
public sealed class FindTheItemsSeven : GameCard
{
    static readonly CCB1_LevPrevController story = new(
        Place("gate", Jericho.Gate), Place("palms", Jericho.Palms), Place("market", Jericho.Market), Place("baths", Jericho.Baths),
        Place("roofs", Jericho.Roofs), Place("workshop", Jericho.Workshop), Place("road", Jericho.Road))
    { Lost = LastPicture.LastStone };

    public override string Key => "find-the-items-seven";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", scene => story.Tutorial(scene, Pictures.Bell, Pictures.Sack) },
        { "LevelPreview", story.Preview },
        { "Level1", scene => story.Level(scene, 1) },
        { "Level2", scene => story.Level(scene, 2) },
        { "Level3", scene => story.Level(scene, 3) },
        { "Level4", scene => story.Level(scene, 4) },
        { "Level5", scene => story.Level(scene, 5) },
        { "Level6", scene => story.Level(scene, 6) },
        { "Level7", scene => story.Level(scene, 7) },
        { "GameResult", story.Result },
        { "Victory", LastPicture.WithWords },
    };

    public override bool TellsAgain => true;

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new SearchPlayer();

    static SearchPlace Place(string name, Picture land) => new(name, land, Pictures.Song);
}
