/*
 * Lays out the animals, their heads, couples, riders and doings on sheets. The static constructor
 * fills them after the field initialisers have made them empty. Reflection finds the animals for
 * the first three sheets, so a new public static field of Animals that holds one joins them by
 * itself; the other loops name their animals or walk through a list or an enum. Variants come from
 * "with", which copies, so the shared animals stay as they are.
 */
using System.Reflection;

namespace Art.Gallery;

static class AnimalSheets
{
    static readonly Sheet
        animals = new("animals", 180, 180, columns: 8),
        moving = new("animals-moving", 180, 180, columns: 8),
        heads = new("animals-heads", 120, 120, columns: 12),
        couples = new("animals-couples", 300, 180, columns: 5),
        doing = new("animals-doing", 180, 170, columns: 8),
        riders = new("riders", 230, 280, columns: 6) { Scale = 1 },
        grumo = new("grumo", 160, 160, columns: 9),
        atWork = new("grumo-at-work", 190, 230, columns: 8) { Scale = 1 };

    static AnimalSheets()
    {
        foreach (FieldInfo field in typeof(Animals).GetFields())
        {
            // Fields that hold something else, or null, are passed over.
            if (field.GetValue(null) is not Animal animal) continue;
            animals.Add(field.Name, animal.Standing);
            // ElementAt throws when there is no third picture, so each animal needs at least three
            // in its movement.
            moving.Add(field.Name, animal.Movement.ElementAt(2));
            heads.Add(field.Name, animal.Head);
        }
        foreach (Badge badge in Enum.GetValues<Badge>()) heads.Add($"Wolf, {badge}", new Wolf(Denim, badge).DrawHead);
        foreach (var (he, she) in Animals.Couples)
            couples.Add("", pen =>
            {
                he.Draw(pen);
                // Her left edge comes 16 to the right of his right edge: with his at 70 and hers
                // at -60 she moves by 146 and begins at 86.
                pen.At(he.Standing.Bounds.Right - she.Standing.Bounds.Left + 16, 0, 1, () => she.Draw(pen));
            });
        // The first value of the enum is left out. Eight beasts fill the eight columns, so each
        // doing has a row of its own.
        foreach (Doing what in Enum.GetValues<Doing>().Skip(1))
            foreach (Beast beast in new[]
            {
                Animals.Sheep, Animals.Cow, Animals.Donkey, Animals.Horse, Animals.Camel, Animals.Lion, Animals.Dog,
                what is Doing.Rear or Doing.Strike ? Animals.Bear : Animals.Elephant,
            })
                doing.Add(what.ToString(), (beast with { Does = what }).Standing);
        foreach (var (mount, person) in new (Animal, Figure)[]
        {
            (Animals.Donkey, Cast.Mary), (Animals.Camel, Cast.Kiro), (Animals.Horse, Cast.Soldier),
            (Animals.Ostrich, Cast.Nuva), (Animals.Lion, Cast.Daniel), (Animals.Tortoise, Cast.Kiro),
        })
        {
            var rider = new Rider(mount, person);
            riders.Add(mount.GetType().Name, rider.Standing);
            // With the standing picture these five make a row of six. Frame 6 needs a movement of
            // at least seven pictures.
            foreach (int frame in new[] { 0, 2, 3, 5, 6 }) riders.Add("", rider.Movement.ElementAt(frame));
        }
        foreach (Grumo one in Animals.Grumos) grumo.Add(one.Badge.ToString(), one.Standing);
        foreach (Temper temper in Enum.GetValues<Temper>()) grumo.Add(temper.ToString(), (Animals.Grumo with { Temper = temper }).Standing);
        grumo.Add("Behind", (Animals.Grumo with { Behind = true }).Standing);
        foreach (Picture step in Animals.Grumo.Movement) grumo.Add("Walking", step);
        foreach (Mischief job in Enum.GetValues<Mischief>().Skip(1))
        {
            Grumo busy = Animals.Grumo with { Mischief = job, Temper = job == Mischief.Lie ? Temper.Asleep : Temper.Happy };
            // A job without a thing gives null and gets two pictures instead of three.
            Action<Pen>? thing = job switch { Mischief.Lift => Things.Crate, Mischief.Hold => Things.Cake, Mischief.Sneak => Things.MoneyBag, Mischief.Sit => Things.Loaf, _ => null };
            atWork.Add(job.ToString(), busy.Standing);
            atWork.Add("moving", busy.Movement.ElementAt(2));
            if (thing is not null) atWork.Add("with a thing", (busy with { Holds = thing }).Standing);
        }
        atWork.Add("FalseBeard", (Animals.Grumo with { FalseBeard = true, Wears = Things.Crown }).Standing);
        atWork.Add("Wears a bush", (Animals.Grumo with { Mischief = Mischief.Sneak, Wears = pen => Things.Bush(pen, Olive) }).Standing);
    }
}
