namespace Kelmo.Games.GiraGira;

/// <summary>
/// A show on an open-air stage: a wheel with six fields, and behind each a short turn about the week's story. Whoever sits in
/// the rows comes from that story too. After six turns all bow; three lost ones bring the curtain down.
/// </summary>
public sealed class SpinTheWheelShow : GameCard
{
    public override string Key => "spin-the-wheel-show";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key) { { GameManager.MainScene, ShowScene.Build } };

    public override Action<Scene> Last => LastPicture.Build;

    /// <summary>The turns are made of what the theme's folder knows.</summary>
    public override bool IsReadyFor(AppConstants.Theme theme) => ThemeBook.Of(theme) is { Things.Count: >= 6, Questions.Count: > 0 };

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
