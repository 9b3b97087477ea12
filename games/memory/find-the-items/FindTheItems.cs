/*
 * Describes the search game to the program: its key, icon, scenes, last picture and fair player. A
 * single static SearchStory carries the places and serves the tutorial, preview, level and result
 * scenes, while the menu and the victory are built by classes of their own.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

/// <summary>Martha's kitchen, the street, the garden: everybody in Bethany gets ready for Lazarus' feast, and things have got lost among them.</summary>
public sealed class FindTheItems : GameCard
{
    /// <summary>
    /// The order of the places is the order of the levels, and levels are counted from 1: the
    /// kitchen comes first, the garden third.
    /// </summary>
    static readonly SearchStory story = new(
        new("kitchen", Bethany.Kitchen, Songs.Kitchen), new("street", Bethany.Street, Songs.Street), new("garden", Bethany.Garden, Songs.Garden))
    { Lost = LastPicture.StillLooking };

    public override string Key => "find-the-items";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", scene => story.Tutorial(scene, Pictures.Loaf, Pictures.Jar) },
        { "LevelPreview", story.Preview },
        { "Level1", scene => story.Level(scene, 1) },
        { "Level2", scene => story.Level(scene, 2) },
        { "Level3", scene => story.Level(scene, 3) },
        { "GameResult", story.Result },
        { "Victory", LastPicture.WithWords },
    };

    public override bool TellsAgain => true;

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new SearchPlayer();
}
