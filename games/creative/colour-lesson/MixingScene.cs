/*
 * Sets up the first part of a question in one static method and keeps no state of its own. Build
 * makes the table, the UI controller and the level controller, then joins them: drops call
 * PutColor, the button calls VerifyColors, and the panels call back into the UI controller. For a
 * new player it also has Fill put a self-playing lesson into an object that is shown instead of
 * the play. The controllers live on in the closures and in the scene.
 */
namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Part one: what has to go into the vat?</summary>
static class MixingScene
{
    /// <summary>
    /// LessonSeconds goes to the PopIn of the lesson's start button: 8 for a player without errors,
    /// and 0.5 for one who has erred.
    /// </summary>
    const float MixRadius = 70, LessonSeconds = 8;

    static readonly Place mixAt = (520, -84);

    /// <summary>Nothing is given away by its colour.</summary>
    static readonly Picture clearDrop = Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 56), Mix(Sky, Milk, 0.6f), 9));

    public static void Build(Scene scene, CVV2_Questions question)
    {
        var table = new DyeTable(question);
        bool isNew = !CVV2_GameManager.instance.tutorialDone;
        // Exactly one of the two starts active. The UI controller gets both, so it can close the
        // lesson and open the play.
        SceneObject play = new("Vat play", active: !isNew), lesson = new("Vat lesson", active: isNew);
        var ui = new CVV2_UIController { gameplayGO = [play], tutorialGO = [lesson] };
        CVV2_LevelController level = null!;
        // ui has to exist by now, since its methods are handed to the panels. The victory panel is
        // made at once, the defeat panel only when it is known what was picked.
        level = new CVV2_LevelController(question, table, ui)
        {
            victoryPart1GO = Panels.Mixed(question, ui.StartPart2),
            DefeatPart1 = picked => Panels.WrongMix(question, picked, ui.CloseDefeat, ui.QuitGame),
        };
        // No limit on the place itself, because PutColor refuses a colour that is already in or
        // comes after the last gap.
        table.Vat.Add(new DropPlace { room = int.MaxValue });
        // Each turn of the loop has its own dye, so each drop's closure brings its own colour.
        foreach (int dye in question.options1)
            table.DropOf(dye).Add(new DragPiece { targets = [table.Vat], returns = true, remembers = true, reach = 150, takenSound = null, runs = () => level.Waits, onTaken = () => level.PutColor(dye) });
        var sign = new SpokenSign();
        var mix = new SceneObject("Mix", mixAt) { new SignButton(Pictures.Pestle, Plum, level.VerifyColors, MixRadius) };
        // The two helps take turns: until the vat is full the dragging hand is shown, and from
        // then on a hand points at the button. Full is enough for that, even with a wrong colour.
        play.Add(
        [
            table,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(table.Drops, [table.Vat], () => level.Waits && !level.IsFull, carried: clearDrop) },
            new SceneObject("Help to mix", order: 5) { new IdleHelp(() => new PointingHand(mix.WorldPosition), first: 0.8f, patience: 3) { Runs = () => level.Waits && level.IsFull } },
            new Canvas("Mixing") { level, TopRow.Pause(ui.PauseGame), sign, mix, new WhenShown(() => sign.Show(Texts.Get(question.questionPart1))) },
        ]);
        scene.Add(Yard.Land());
        // Otherwise the lesson stays an empty, inactive object outside the scene, and no second
        // table is drawn.
        if (isNew) scene.Add(Fill(lesson, ui.CloseTutorial));
        scene.Add(play, Yard.Jars(), new Canvas("Panels", order: 1100) { ui, level.victoryPart1GO, ui.MakePausePanel() });
    }

    /// <summary>A hand makes orange out of red and yellow, as often as one likes.</summary>
    static SceneObject Fill(SceneObject lesson, Action close)
    {
        // The lesson's table has a question of its own, so pouring and stirring in it don't touch
        // the player's colours.
        var table = new DyeTable(new CVV2_Questions("orange", [Dye.Red, Dye.Yellow], [Dye.Red, Dye.Yellow, Dye.Blue], Dye.Orange, "", [], 0));
        SceneObject mix = new Prop(SignButton.Look(Pictures.Pestle, Plum, MixRadius), at: mixAt, name: "Mix button");
        var sign = new SpokenSign();
        string said = "";
        (SceneObject Drop, Vector2 Home)[] drops = [.. new[] { Dye.Red, Dye.Yellow }.Select(table.DropOf).Select(drop => (drop, drop.Position))];
        lesson.Add(
        [
            table, mix,
            new Canvas("Lesson") { sign, TopRow.Home(), new SceneObject("Start", WayOn.Corner) { new PopIn(CVV2_GameManager.instance.HasErred ? 0.5f : LessonSeconds), new WayOn(close, at: default) } },
            new GuidedHand(Show),
        ]);
        return lesson;

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            table.Reset();
            // The hand hid and moved these in the round before, and Reset restores the rest of the
            // table but not them.
            foreach (var (drop, home) in drops) (drop.Active, drop.Position) = (true, home);
            Say("drag");
            for (int i = 0; i < drops.Length; i++)
            {
                yield return hand.Drag(drops[i].Drop, table.Rim);
                drops[i].Drop.Active = false;
                // The loop index is the gap, and it picks the colour: 0 is red, 1 is yellow.
                table.Pour(i, i == 0 ? Dye.Red : Dye.Yellow);
            }
            Say("mix");
            yield return hand.Tap(mix, () => mix.PunchScale(new Vector2(-0.15f), 0.3f));
            hand.FadeTo(0, 0.2f);
            // Goes on when Kiro is up again, then leaves two seconds to look at the orange.
            yield return table.Stir();
            yield return Wait.Seconds(2);
        }

        void Say(string term)
        {
            // In the first round said goes from drag to mix. From then on each call ends here, so
            // later rounds are silent and the sign keeps its last text.
            if (said == "mix") return;                                // once each is enough
            said = term;
            sign.Show(Texts.Get(term));
        }
    }
}
