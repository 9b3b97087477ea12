/*
 * Puts the first part of a question together and wires its pieces. A drop that is dragged to the
 * vat reaches PutColor on the level controller, the button calls VerifyColors, and the controller
 * has the table show it and the UI controller judge it. Either the play or the lesson is active at
 * the start, depending on whether the tutorial was done. Build is the way in; the constructor
 * makes the parts in the order in which they need each other.
 */
namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Part one: what has to go into the vat?</summary>
sealed class MixingScene
{
    public const float MixRadius = 70;

    public static readonly Place MixAt = (520, -84);

    /// <summary>Nothing is given away by its colour.</summary>
    static readonly Picture clearDrop = Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 56), Mix(Sky, Milk, 0.6f), 9));

    readonly CVV2_Questions question;
    readonly DyeTable table;
    readonly CVV2_LevelController level;
    readonly CVV2_UIController ui;
    readonly SceneObject play, lesson, mix;
    readonly Beckon beckon = new(every: 1.1f);

    MixingScene(CVV2_Questions question)
    {
        CVV2_GameManager manager = CVV2_GameManager.instance;
        bool isNew = !manager.tutorialDone;
        this.question = question;
        table = new(question, isTold: manager.HasErredHere);
        play = new("Vat play", active: !isNew);
        lesson = isNew ? CVV2_Tutorial.MixingPage(CloseLesson) : new("No lesson");
        ui = new() { gameplayGO = [play], tutorialGO = [lesson] };
        level = new(question, table, ui)
        {
            victoryPart1GO = Panels.Mixed(question, ui.StartPart2),
            DefeatPart1 = picked => Panels.WrongMix(question, picked, ui.CloseDefeat, ui.QuitGame),
        };
        // VerifyColors asks only whether the level waits, not whether the vat is full, so stirring
        // an empty or half-filled vat is judged as well.
        mix = new("Mix", MixAt) { new SignButton(Pictures.Stir, Plum, level.VerifyColors, MixRadius), beckon };
        // The vat itself takes any number of drops; the limit is kept by PutColor.
        table.Vat.Add(new DropPlace { room = int.MaxValue });
        foreach (int dye in question.options1) table.DropOf(dye).Add(Drag(dye));
        play.Add([table, Help(), Hud()]);
    }

    public static void Build(Scene scene, CVV2_Questions question) => scene.Add(new MixingScene(question).All());

    SceneObject[] All() => [Yard.Land(), lesson, play, new Canvas("Panels", order: 1100) { ui, level.victoryPart1GO, ui.MakePausePanel() }];

    /// <summary>
    /// The lesson is made before ui is assigned, so ui.CloseTutorial can't be handed over directly
    /// there. This method reads ui when it is called, and by then it is set.
    /// </summary>
    void CloseLesson() => ui.CloseTutorial();

    /// <summary>
    /// Pieces can be dragged only while the level waits. PutColor plays the splash, so the piece
    /// has no sound of its own.
    /// </summary>
    DragPiece Drag(int dye) => new()
    {
        targets = [table.Vat], returns = true, remembers = true, reach = 20, takenSound = null,
        runs = () => level.Waits, onTaken = () => level.PutColor(dye),
    };

    /// <summary>
    /// Level.Needs narrows the hint to drops that are still missing, and it ends once the vat is
    /// full. The carried drop is a pale one, so the hint doesn't show which colour is meant.
    /// </summary>
    SceneObject Help() => new("Help", order: 5)
    {
        IdleHelp.HowToDrag(
            table.Drops, [table.Vat], () => level.Waits && !level.IsFull, first: 8,
            fits: (drop, _) => level.Needs(drop), carried: clearDrop),
    };

    Canvas Hud()
    {
        var sign = new SpokenSign();
        return new("Mixing")
        {
            level, TopRow.Pause(ui.PauseGame), sign, mix, new WhenShown(() => sign.Show(Texts.Get(question.questionPart1))),
            new SceneObject("Full") { new EachFrame(() => beckon.Enabled = level.Waits && level.IsFull) },        // also with a wrong colour: only stirring tells
            new SceneObject("Now mix") { new PressHere { { mix, () => level.Waits && level.IsRight } } },
        };
    }
}
