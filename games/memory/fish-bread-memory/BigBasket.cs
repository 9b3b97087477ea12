/*
 * Shows what is sought and how much of it has been found. Call must come first: it clears the last
 * round, lays out the gaps and resets the counter; after that, Find sends one thing from where it
 * was found into the row and counts it.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>The large basket before Jesus. In it lies a pale shape for each thing that is sought now; found, it leaps there and is counted.</summary>
public sealed class BigBasket : SceneObject
{
    const float Distance = 112;

    static readonly Vector2 inside = new(0, 122);

    readonly Person jesus = new(Cast.Jesus, at: (0, 138), scale: 1.6f, Gesture.Welcome, also: [Gesture.Cheer], facesLeft: true);
    readonly SceneObject things = new("Things", inside);
    readonly Tally counter = new(Pictures.Of(Kind.Fish), at: (0, 34)) { Active = false };
    FoundRow? row;

    public BigBasket() : base("Wanted", at: (418, -338)) => Add([jesus, new Prop(Pictures.BigBasket), things, counter]);

    public FigureView Jesus => jesus.View;

    public void Call(Kind kind, int wanted)
    {
        row = new FoundRow(Enumerable.Repeat(Pictures.Of(kind), wanted), at: default, Distance);
        // The copy is needed because destroying a child changes the list that is being walked.
        foreach (SceneObject old in things.Children.ToArray()) old.DestroyNow();
        // Centres the gaps around the middle: three wanted gives -112, 0 and 112, two gives -56
        // and 56. The row gets the same number and distance, so that the things land on their
        // shapes.
        things.Add(Enumerable.Range(0, wanted).Select(i => new Prop(Pictures.Gap(kind), at: ((i - (wanted - 1) / 2f) * Distance, 0), name: "Gap")));
        things.Add(row);
        counter.Thing.Picture = Ui.Centred(Pictures.Of(kind), Tally.Sign);
        (counter.Active, counter.Count, counter.Goal) = (true, 0, wanted);
        this.PunchScale(new Vector2(0.06f), 0.6f);
    }

    public void Find(Vector2 from)
    {
        row?.FindNext(from);
        counter.Count++;
    }
}
