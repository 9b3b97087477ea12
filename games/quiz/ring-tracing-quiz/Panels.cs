namespace Kelmo.Games.SonhosDeJose2;

/// <summary>How it ended: first what was answered, then, if that wasn't all, why.</summary>
static class Panels
{
    /// <param name="asked">So many there were: for each that is left one star stays dark.</param>
    public static EndPanel Result(IReadOnlyList<StarQuestion> answered, int asked, Action next)
    {
        return new(Texts.Get("result"), Texts.Get(answered.Count == asked ? "all" : answered.Count == 1 ? "one" : "many").Replace("{0}", $"{answered.Count}"), next: next, shows: EndPanel.Window(
        [
            new Prop(Pictures.Nile, at: (0, -40), scale: 0.5f),
            .. Enumerable.Range(0, asked).Select(i => i < answered.Count
                ? new Prop(Pictures.InStars(answered[i].Figure), at: (Middle(i), 20), scale: 0.23f)
                : new Prop(Pictures.Ring(' ', Shine.Normal), at: (Middle(i), 20), scale: 0.46f)),
        ]))
        { Stars = (answered.Count + 1) / 2 };

        float Middle(int i) => (i - (asked - 1) / 2f) * 92;
    }

    /// <summary>A star has dropped into the river; Joseph fishes for it with a net.</summary>
    public static EndPanel Lost(bool byTime, Action again, Action leave)
    {
        string term = byTime ? "time" : "lives";
        return new(Texts.Get(term), Texts.Get(term + ".text"), again: again, leave: leave, why: new Why(byTime ? Why.Time : Why.Hearts,
            new Prop(Pictures.Nile, at: (0, 134), scale: 0.9f),
            new Prop(Pictures.Drowned, at: (222, -76)) { new Sway(7, 2) },
            new Person(Cast.JosephInEgypt with { InRight = Held.Net, Stance = Pose.Hold }, at: (85, Why.Ground), scale: 1, facesLeft: false)));
    }
}
