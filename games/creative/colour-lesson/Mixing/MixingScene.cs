namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Part one: what has to go into the vat?</summary>
static class MixingScene
{
    public const float MixRadius = 70;

    public static readonly Place MixAt = (520, -84);

    /// <summary>Nothing is given away by its colour.</summary>
    static readonly Picture clearDrop = Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 56), Mix(Sky, Milk, 0.6f), 9));

    public static void Build(Scene scene, CVV2_Questions question)
    {
        var table = new DyeTable(question);
        bool isNew = !CVV2_GameManager.instance.tutorialDone;
        SceneObject play = new("Vat play", active: !isNew), lesson = new("Vat lesson", active: isNew);
        var ui = new CVV2_UIController { gameplayGO = [play], tutorialGO = [lesson] };
        CVV2_LevelController level = null!;
        level = new CVV2_LevelController(question, table, ui)
        {
            victoryPart1GO = Panels.Mixed(question, ui.StartPart2),
            DefeatPart1 = picked => Panels.WrongMix(question, picked, ui.CloseDefeat, ui.QuitGame),
        };
        table.Vat.Add(new DropPlace { room = int.MaxValue });
        foreach (int dye in question.options1)
            table.DropOf(dye).Add(new DragPiece { targets = [table.Vat], returns = true, remembers = true, reach = 20, takenSound = null, runs = () => level.Waits, onTaken = () => level.PutColor(dye) });
        var sign = new SpokenSign();
        var mix = new SceneObject("Mix", MixAt) { new SignButton(Pictures.Pestle, Plum, level.VerifyColors, MixRadius) };
        play.Add(new DeafAtFirst());
        play.Add(
        [
            table,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(table.Drops, [table.Vat], () => level.Waits && !level.IsFull, first: CVV2_GameManager.instance.indexLevel == 0 ? 1.5f : 8, fits: (drop, _) => level.Needs(drop), carried: clearDrop) },
            new Canvas("Mixing") { level, TopRow.Pause(ui.PauseGame), sign, mix, new WhenShown(() => sign.Show(Texts.Get(question.questionPart1))),
                new SceneObject("Now mix") { new PressHere { { mix, () => level.Waits && level.IsFull } } } },
        ]);
        scene.Add(Yard.Land(), lesson);
        if (isNew) MixingLesson.Fill(lesson, ui.CloseTutorial);
        scene.Add(play, Yard.Jars(), new Canvas("Panels", order: 1100) { ui, level.victoryPart1GO, ui.MakePausePanel() });
    }
}
