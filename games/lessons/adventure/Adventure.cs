namespace Brotevo;

/// <summary>
/// The weekly adventure: Doctor Ravevod sends Kiro through his time gate into a story. There he runs, jumps and swims, meets
/// people who ask him something, and comes back with what he has learned. README.md tells how a week is made.
/// </summary>
public sealed class Adventure : GameCard
{
    public const string Folder = "adventure";

    public override string Key => Folder;

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes
    {
        get
        {
            var scenes = new SceneList(Key)
            {
                { "Title", TitleScene.Build },
                { BaseLaboratorySelection.Scene, LaboratoryScene.Build },
                { "HudScene", scene => HudScene.Build(scene, hasStars: false, isSteered: false) },
                { "NewHudScene", scene => HudScene.Build(scene, hasStars: false) },
                { "StarHudScene", scene => HudScene.Build(scene, hasStars: true) },
            };
            foreach (Week week in Week.Playable) scenes.Add(week.Scene, scene => LevelScene.Build(scene, week));
            return scenes;
        }
    }

    public override bool IsReadyFor(AppConstants.Theme theme) => Week.Playable.Any(week => week.Number == (int)theme);

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneObject? Runner =>
        Engine.Scenes.Find<KiroController>() is { m_playerState: not KiroController.PlayerStates.Talking } kiro && !Engine.Scenes.FindAll<Moment>().Any(it => it.Wanted is not null || it.WantsJump)
            ? kiro.Object : null;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
