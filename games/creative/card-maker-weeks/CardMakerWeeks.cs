namespace Kelmo.Games.DarevodOviz;

/// <summary>
/// The child makes a card out of the week's drawings, phrases and people, and a dove carries it to somebody in the story. Nobody
/// can win or lose.
/// </summary>
public sealed class CardMakerWeeks : GameCard
{
    const int Weeks = 52;

    public override string Key => "card-maker-weeks";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes { get; } = AllScenes();

    public override bool IsReadyFor(AppConstants.Theme theme) => ThemeBook.HasDrawings(theme);

    public override IFairPlayer NewPlayer() => new FairPlayer();

    static SceneList AllScenes()
    {
        var scenes = new SceneList("card-maker-weeks") { { "Menu", MenuScene.Build } };
        for (int week = 1; week <= Weeks; week++) scenes.Add($"FK_{week}", CardScene.Build);
        return scenes;
    }
}
