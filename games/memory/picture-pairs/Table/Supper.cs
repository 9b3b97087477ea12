namespace Kelmo.Games.MesaPosta;

/// <summary>The people of the week behind their table. What is missing on it is there as a pale shape.</summary>
sealed class Supper : SceneObject
{
    const float Top = -88, Large = 1.2f, Board = -281, Flight = 0.45f;

    /// <summary>So large that they leave the guests' mouths free.</summary>
    const float Near = 0.98f;

    /// <summary>Where the guests stand, on both sides of Kiro.</summary>
    static readonly float[] seats = [-530, -290, 290, 530];

    static readonly Template sparkle = Bursts.Stars();

    readonly Person[] guests;
    readonly SceneObject places = new("Places"), plates = new("Plates");
    IReadOnlyList<Picture> singles = [], things = [];

    /// <param name="mood">What the guests do all the time.</param>
    public Supper(Gesture? mood = null) : base("Supper")
    {
        guests = [.. StoryLook.Now.People.Take(seats.Length).Select((who, i) => Guest(who, seats[i], mood))];
        Add([.. guests, new Prop(Pictures.Table), plates, places]);
    }

    /// <summary>How many things are where they belong.</summary>
    public int Laid => places.Children.Count(place => place.Get<PSP1_PieceInfo>().pieceOrder != 0);

    public int Places => things.Count;

    public bool IsLaid => Laid == Places;

    public bool Misses(int order) => places.Children[order - 1].Get<PSP1_PieceInfo>().pieceOrder == 0;

    public void Expect(IReadOnlyList<Picture> all)
    {
        things = [.. all.Select(Pictures.Helping)];
        singles = all;
        foreach (SceneObject old in places.Children.Concat(plates.Children).ToArray()) old.DestroyNow();
        places.Add(things.Select((thing, i) => new SceneObject("Place", at: (SeatOf(i, all.Count), Board + thing.Bounds.Height * Near / 2), scale: Near)
        {
            new PSP1_PieceInfo(), new Image(Pictures.Missing(thing)),
        }));
        plates.Add(all.Select((_, i) => new Prop(Pictures.Plate, at: (SeatOf(i, all.Count), Board))));
    }

    /// <summary>Nothing is missing any more.</summary>
    public void Spread(IReadOnlyList<Picture> all)
    {
        Expect(all);
        for (int i = 0; i < all.Count; i++) places.Children[i].Get<Image>().Picture = things[i];
    }

    /// <summary>Two equal things have been found. Who is served already has a second helping.</summary>
    public void Serve(int order, params Vector2[] from)
    {
        SceneObject place = places.Children[order - 1];
        place.Get<PSP1_PieceInfo>().pieceOrder = 1;
        for (int i = 0; i < from.Length; i++)
        {
            var thing = new Prop(singles[order - 1], name: "Served");
            Add(thing);
            thing.WorldPosition = from[i];
            thing.ScaleTo(Pictures.Helped * Near, Flight);
            thing.MoveTo(place.WorldPosition + new Vector2((i * 2 - 1) * Pictures.Aside * Near, 0), Flight, Ease.InOutSine).Then(thing.Destroy);
        }
        this.Later(Flight, () =>
        {
            if (!place.Alive()) return;
            place.Get<Image>().Picture = things[order - 1];
            place.PunchScale(new Vector2(0.25f), 0.4f);
            sparkle.Copy(at: place.WorldPosition);
            guests.MinBy(guest => MathF.Abs(guest.X - place.X))!.View.Do(Gesture.Hop);
        });
    }

    /// <summary>Half of them on each side.</summary>
    static float SeatOf(int place, int count)
    {
        int left = count / 2;
        return place < left ? -410 + (place - (left - 1) / 2f) * 400 / left : 410 + (place - left - (count - left - 1) / 2f) * 400 / (count - left);
    }

    /// <summary>Tall or small, all look over the table.</summary>
    static Person Guest(Figure who, float x, Gesture? mood)
    {
        Figure free = who with { InRight = null, InLeft = null, HeldBehind = false, Stance = Pose.Stand };
        float height = -free.Picture().Bounds.Top * Large;
        return new Person(free, at: (x, Top - height - MathF.Max(0, 250 - height) * 0.3f), Large, mood, also: [Gesture.Hop]);
    }
}
