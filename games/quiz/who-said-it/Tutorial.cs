namespace Kelmo.Games.QuemDisse;

/// <summary>A shadow speaks of a heart. A hand taps one of three windows, the bubble's tail swings there, and the shadow was he.</summary>
static class Tutorial
{
    const float Admired = 1.8f, WindowSize = 0.5f;

    static readonly string[] shown = ["Peter", "Jesus", "Angel"];

    public static TutorialPage Build(Action next)
    {
        Content content = Content.Read();
        Line line = content.Lines.First(it => it is { Who: "Jesus", Sign: "Heart" });
        Speaker[] people = [.. shown.Select(figure => content.People.First(it => it.Figure == figure))];
        SceneObject[] windows = [.. people.Select((who, i) => new Prop(Pictures.Waiting(who), at: ((i - 1) * 232, -58), scale: WindowSize))];
        SceneObject speaker = windows[Array.IndexOf(shown, line.Who)];
        Picture waiting = Pictures.Waiting(people[1]), glad = Pictures.Glad(people[1]);
        var said = new Said(at: (0, 60)) { Scale = new(0.38f) };
        return new TutorialPage(Texts.Get("tap"), next, say: null,
            TutorialPage.Window([new Prop(House.Street, at: (0, 60), scale: 0.6f), .. windows, said, new GuidedHand(Play)]));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            speaker.Get<Image>().Picture = waiting;
            said.Show(line.Now, line.Asked);
            yield return hand.Tap(speaker);
            hand.FadeTo(0, 0.1f).InRealTime();                        // it would hide his face
            speaker.Get<Image>().Picture = glad;
            speaker.PunchScale(new(0.1f), 0.5f, vibrato: 4).InRealTime();
            said.PointTo(speaker.WorldPosition);
            said.Reveal(line.Known);
            yield return Wait.RealSeconds(Admired);
        }
    }
}
