namespace Kelmo.Games.TesouroCeu;

/// <summary>Three locks hang at the chest. Where one has been opened, the child can look in.</summary>
static class StageSelectScene
{
    public const string Name = "StageSelect";

    const float ChestTop = -100, LiftedByKey = 12;

    public static void Build(Scene scene)
    {
        int opened = (int)TesouroManager.CurrentStage - 1;
        var chest = new Chest(at: new(0, ChestTop), lift: 6 + Math.Max(0, opened - 1) * LiftedByKey);
        var onlookers = new Onlookers([new(-512, -330), new(0, ChestTop + 182), new(520, -330)], scale: 1.4f, Gesture.Idle, canCheer: opened > 0);
        Locker[] lockers = [.. new[] { GameStage.First, GameStage.Second, GameStage.Third }
            .Select((stage, i) => new Locker(stage, at: new(-256 + i * 256, ChestTop + 20)))];
        var voice = new SpokenText();
        var clouds = new Clouds();
        var choice = new SizeChoice();
        var controller = new StageSelectionController
        {
            gameStates = [.. lockers.Select(it => it.State)], clouds = clouds, voice = voice,
            m_ageRangeTwo = choice.Younger, m_ageRangeFive = choice.Older,
            onOpening = () =>
            {
                chest.Change(chest.Lift, 6 + opened * LiftedByKey, 0.9f, to => chest.Lift = to, Ease.OutBack);
                onlookers.Cheer();
            },
        };
        choice.Chosen = controller.OnLevelSelected;
        clouds.OnEnd = controller.OnFinishCloundsAnimations;
        scene.Add(
            new SceneObject("Selection") { controller, voice, new BackgroundMusic(Week.Now.Music, StageSelectionController.MusicVolume) },
            new Prop(Pictures.Hall.In(Week.Now.Light)),
            chest, onlookers,
            new SceneObject("Lockers") { lockers },
            new SceneObject("Help", order: 5) { new IdleHelp(() => HandFor(lockers), first: 4) { Runs = () => !clouds.Active } },
            clouds,
            new Canvas { choice, TopRow.Pause(Name) });
    }

    static PointingHand? HandFor(Locker[] lockers) =>
        lockers.FirstOrDefault(it => it.IsWaiting) is Locker next ? new(next.WorldPosition - new Vector2(0, 130)) : null;
}
