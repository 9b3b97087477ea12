namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>As many lions as there are words. With each one that is found another falls asleep and purrs; the largest lies right in front.</summary>
sealed class Lions : SceneObject
{
    /// <summary>In the order in which they join the largest one, who is always there.</summary>
    static readonly (Animal Who, float X, float Y, bool Left)[] places =
    [
        (Pictures.Cub(Animals.Lion), 190, -354, true), (Pictures.Near(Animals.Lioness), -545, -246, false), (Pictures.Cub(Animals.Lioness), 480, -354, true), (Pictures.Cub(Animals.Lion), 10, -354, false),
    ];

    static readonly Template hearts = Bursts.Of(7, 230, scale: 1, Pictures.Heart);

    readonly List<Lion> all = [];
    int asleep;

    public Lions() : base("Lions")
    {
        foreach (var (who, x, y, left) in places) all.Add(new Lion(who, new(x, y), left, pitch: 1.2f + x / 2000));
        all.Add(new Lion(Pictures.Largest, new(-390, -352), facesLeft: false, pitch: 0.8f));
        Add(all.OrderByDescending(lion => lion.Y));                   // who lies further back is drawn first
    }

    /// <summary>So many look on.</summary>
    public void Wake(int count)
    {
        asleep = 0;
        foreach (var (i, lion) in all.Index())
        {
            lion.IsAsleep = false;
            lion.Active = i == all.Count - 1 || i < count - 1;
        }
    }

    public void LullOne()
    {
        Lion next = all.Where(lion => lion.Active).ElementAt(asleep++);
        next.IsAsleep = true;
        hearts.Copy(at: Room.MiddleOf(next) + new Vector2(0, 60));
    }

    sealed class Lion : SceneObject
    {
        readonly SceneObject awake, sleeping;

        public Lion(Animal who, Vector2 at, bool facesLeft, float pitch) : base("Lion", at)
        {
            SceneObject Look(Doing does) => new($"{does}") { new AnimalView(((Beast)who) with { Does = does }) { FacesLeft = facesLeft } };
            Add(awake = Look(Doing.Lie));
            Add(sleeping = Look(Doing.Sleep));
            sleeping.Add(new SoundWhile(Sounds.Effect("purr"), () => true) { Volume = 0.5f, Pitch = () => pitch });
            sleeping.Active = false;
        }

        public bool IsAsleep { set => awake.Active = !(sleeping.Active = value); }
    }
}
