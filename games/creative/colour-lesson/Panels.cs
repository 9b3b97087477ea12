/*
 * Makes the end panels for both parts: a right or wrong mix, and a right or wrong door. Winning
 * panels go through Won, which names the colour and speaks it; losing ones build a Why picture
 * that sets what was wanted beside what happened. Nothing is kept here. The actions passed in
 * decide what the buttons do, and dyes and doors are both numbers into Dye.All.
 */
namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>What follows a mix or a door, shown and told.</summary>
static class Panels
{
    /// <summary>He has the colour now, and next is what the maze asks.</summary>
    public static EndPanel Mixed(CVV2_Questions question, Action next) => Won(question.finalColor, "mixed", next, EndPanel.Window(
        new Prop(Pictures.Yard, scale: 0.5f),
        new Person(Pictures.Dyed[question.finalColor], at: (-226, -92), scale: 0.85f, Gesture.Walk),
        TutorialPage.LeadsTo((-118, -10), 0.7f),
        new Prop(new Sum(question.sum2).OnBoard, at: (115, 0))));

    /// <summary>He drips with what came out; behind him hangs what was asked for.</summary>
    public static EndPanel WrongMix(CVV2_Questions question, IReadOnlyList<int> picked, Action again, Action leave)
    {
        // The same rule that colours a vat: red and blue come out purple, a pair without a rule or
        // any three come out as mud.
        SKColor came = Dye.Mixed(picked);
        // Fault hears of the picked colour only where a single one was asked for. Null means no
        // such colour, and 0 can't stand in for that because it is red: with blue asked for and
        // red picked, only is 0.
        int? only = question.answers1.Length == 1 && picked.Count > 0 ? picked[0] : null;
        var why = new Why(
            Pen.Draw(pen => pen.At(0, -64, 1.2f, () => question.DrawWanted(pen))),
            new Prop(Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 110, 17, 9), came)), at: (120, Why.Ground)),
            new Person(
                (picked.Count == 0 ? Cast.Kiro : Pictures.Soaked(came)) with { Mood = Mood.Surprised },
                at: (120, Why.Ground), scale: 1.15f, Gesture.Afraid));
        // Made anew for each defeat, as picture and text depend on what was picked.
        return new EndPanel(Texts.Get("lost"), Texts.Get(question.Fault(only)), again: again, leave: leave, why: why);
    }

    /// <summary>The next thing the teacher wants; after the last one the house.</summary>
    public static EndPanel RightDoor(CVV2_Questions? next, int door, Action goOn) =>
        Won(door, next is null ? "home" : "right-door", goOn, EndPanel.Window(next is null ? House() : Wanted(next)));

    /// <summary>
    /// door is the number of the dye whose door was taken. It is drawn beside the sum, with the
    /// cross over it.
    /// </summary>
    public static EndPanel WrongDoor(CVV2_Questions question, int door, Action again, Action leave)
    {
        var why = new Why(
            Pen.Draw(pen => pen.At(8, 0, 0.84f, () => new Sum(question.sum2).OnBoard.Draw(pen.Canvas))),
            new Prop(Pictures.Door(Dye.All[door]), at: (86, -78), scale: 1.15f),
            new Prop(Ui.Wrong, at: (140, 64), scale: 0.9f),
            new Person(Maze.Clean with { Mood = Mood.Sad }, at: (210, Why.Ground), scale: 1.05f, Gesture.Think, facesLeft: true));
        return new EndPanel(Texts.Get("lost"), Texts.Get("wrong-door"), again: again, leave: leave, why: why);
    }

    static SceneObject[] House() =>
    [
        new Prop(LastPicture.Road, at: (0, 20), scale: 0.5f),
        new Prop(LastPicture.House, at: (0, -22), scale: 0.42f),
        new Person(Cast.Jesus, at: (0, -92), scale: 0.62f, Gesture.Welcome),
    ];

    /// <summary>
    /// The teacher's right hand is emptied here, because the wanted thing is drawn large beside
    /// him.
    /// </summary>
    static SceneObject[] Wanted(CVV2_Questions next) =>
    [
        new Prop(Pictures.Yard, scale: 0.5f),
        new Person(Cast.DoctorRavevod with { InRight = null }, at: (-90, -92), scale: 0.85f, Gesture.Point),
        new Prop(Pen.Draw(next.DrawWanted), at: (70, 78), scale: 1.15f),
    ];

    /// <summary>The colour's name is said too: here a child learns it that can't read.</summary>
    static EndPanel Won(int dye, string term, Action next, SceneWindow shows)
    {
        // The text under "named" is a format with a gap for the colour's name.
        string name = string.Format(Texts.Get("named"), Texts.Get(Dye.All[dye].Term)), text = Texts.Get(term);
        // isSaid is false because the SpokenText added here says the name and the text in one go;
        // otherwise the text could be heard twice.
        return new EndPanel(name, text, next: next, isSaid: false, shows: shows) { new SpokenText($"{name} {text}") { Delay = 0.6f } };
    }
}
