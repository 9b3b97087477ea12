namespace Kelmo.Games.SonhosDeJose2;

/// <summary>How it ended: first what was answered, then, if that wasn't all, why.</summary>
static class Panels
{
    const float Small = 0.24f;

    /// <summary>Joseph is glad about all of them, and else sad.</summary>
    /// <param name="asked">All there were: what wasn't answered is only seen in thin lines.</param>
    public static EndPanel Result(IReadOnlyList<StarQuestion> answered, IEnumerable<StarQuestion> asked, Action next)
    {
        StarQuestion[] all = [.. answered, .. asked.Except(answered)];
        bool isWon = answered.Count == all.Length;
        string count = Texts.Get(isWon ? "all" : answered.Count == 1 ? "one" : "many").Replace("{0}", $"{answered.Count}");
        return new(Texts.Get("result"), count, next: next, shows: EndPanel.Window(
        [
            new Prop(Pictures.Nile, at: (0, -40), scale: 0.5f),
            .. all.Select((question, i) => i < answered.Count
                ? new Prop(Pictures.Drawn(question.Figure), at: PlaceOf(i), scale: Small) { new PopIn(0.3f + i * 0.2f) }
                : new Prop(Pictures.InStars(question.Figure), at: PlaceOf(i), scale: Small)),
            new Person(Cast.JosephInEgypt with { InRight = null, Mood = isWon ? Mood.Laugh : Mood.Sad },
                at: (222, -90), scale: 0.78f, isWon ? Gesture.Cheer : Gesture.Think, facesLeft: true),
        ]))
        { Stars = (answered.Count + 1) / 2 };

        Vector2 PlaceOf(int i) => new((i - (all.Length - 1) / 2f) * 74 - 62, i % 2 * 60 - 28);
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
