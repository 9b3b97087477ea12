namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>How a level ends.</summary>
static class Panels
{
    /// <summary>All three targets, of which those that are done bear a flag, and what the words tell.</summary>
    public static EndPanel Won(int level, Action next) => new(Texts.Get("won"), Texts.Get($"won.{level}"), next: next, shows: EndPanel.Window(
    [
        new Prop(Wall.Lands[level - 1], at: (0, 30), scale: 0.5f),
        .. Pictures.Targets.Select((target, i) => new Prop(target, at: (i * 118 - 228, -6), scale: 0.5f)),
        .. Enumerable.Range(1, HSJ1_SelectLevelManager.Levels).Where(it => it == level || HSJ1_SelectLevelManager.IsFinished(it))
            .Select(it => new Prop(Pictures.HeartFlag, at: (it * 118 - 318, -30), scale: 0.5f) { new Sway(4) }),
        new Prop(Moments.Told[level - 1], at: (196, 0), scale: 0.72f),
    ]));

    /// <summary>Kiro hasn't got his flag: the horse has it in its mouth.</summary>
    public static EndPanel Lost(string again) => new(Texts.Get("lost"), Texts.Get("lost.text"), () => Scenes.Load(again), () => Scenes.Load("SelectLevel"), why: new Why(Why.Hearts,
        new Prop(Wall.Lands[0], at: (0, 40), scale: 0.64f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (70, Why.Ground), scale: 1.2f),
        new Prop(Pictures.HeartFlag, at: (200, Why.Ground + 52), scale: 0.62f, flip: true),
        new SceneObject("Horse", at: (262, Why.Ground), scale: 0.9f) { new AnimalView(Animals.Horse) { FacesLeft = true }, new Sway(4, 0.9f) }));
}
