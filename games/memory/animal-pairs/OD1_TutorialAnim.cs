namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Four heads in the grass: a hand taps ox and cow, then both frogs, and each couple goes to drink. Then the child may begin.</summary>
sealed class OD1_TutorialAnim : SceneObject
{
    const float ButtonAfter = 8, Appears = 1, Meets = 0.5f;

    static readonly (Animal He, Animal She)[] couples = [OD1_LevelSettings.Of(Animals.Ox), OD1_LevelSettings.Of(Animals.Frog)];

    readonly Gap ox = new(0, couples[0].He), cow = new(0, couples[0].She), frogMale = new(1, couples[1].He), frogFemale = new(1, couples[1].She);
    readonly SceneObject grid;
    readonly Shore shore;

    public OD1_TutorialAnim(Shore shore, Action begin) : base("Tutorial")
    {
        this.shore = shore;
        var quote = new SpokenSign();
        Add(new WhenShown(() => quote.Show(Texts.Get("tutorial"))));
        Add(grid = new SceneObject("Grid") { Place(cow, -420, 62), Place(frogMale, -140, 62), Place(ox, 140, 62), Place(frogFemale, 420, 62) });
        Add([quote, TopRow.Home(), new GuidedHand(Show), new SceneObject("Start", WayOn.Corner) { new PopIn(ButtonAfter), new WayOn(begin, at: default) }]);
    }

    static SceneObject Place(Gap gap, float x, float y) => new("Place", at: (x, y), scale: 1.7f) { gap };

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        shore.Expect(couples.Length);
        foreach (Gap gap in new[] { ox, cow, frogMale, frogFemale })
        {
            gap.Open();
            (gap.Position, gap.Scale) = (Vector2.Zero, Vector2.One);
        }
        grid.Alpha = 0;
        yield return grid.FadeTo(1, Appears);
        yield return Run(hand, cow, ox, 0);
        yield return Wait.Seconds(1);
        yield return Run(hand, frogFemale, frogMale, 1);
        yield return Wait.Seconds(3);
    }

    Wait Run(GuidedHand hand, Gap one, Gap other, int id) => this.Find<WhenShown>()!.Run(Pair(hand, one, other, id));

    IEnumerator<Wait> Pair(GuidedHand hand, Gap one, Gap other, int id)
    {
        yield return hand.Tap(one, () => one.ScaleTo(1.2f, 0.3f));
        yield return hand.Tap(other, () => other.ScaleTo(1.2f, 0.3f));
        hand.FadeTo(0, 0.2f);                                         // it doesn't stay on somebody else
        one.Close();
        other.Close();
        yield return other.MoveTo(one.WorldPosition, Meets, Ease.Linear);
        one.Leave();
        other.Leave();
        shore.Welcome(couples[id], one.WorldPosition);
    }
}
