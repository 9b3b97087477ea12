namespace Kelmo.Games.DarevodOviz;

/// <summary>
/// The child makes a card out of the week's drawings, phrases and people, and a dove carries it to somebody in the story. Nobody
/// can win or lose.
/// </summary>
public sealed class CardMakerWeeks : GameCard
{
    public override string Key => "card-maker-weeks";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new SceneList(Key) { { "Menu", MenuScene.Build } }.WithWeeks("FK_{0}", CardScene.Build);

    public override bool IsReadyFor(AppConstants.Theme theme) => ThemeBook.HasDrawings(theme);

    public override bool CountsEachTap => true;

    public override bool LetsAlone => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
