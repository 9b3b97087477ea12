using System.Reflection;

namespace Art.Gallery;

static class AnimalSheets
{
    static readonly Sheet
        animals = new("animals", 180, 180, columns: 8),
        moving = new("animals-moving", 180, 180, columns: 8),
        heads = new("animals-heads", 120, 120, columns: 12),
        couples = new("animals-couples", 300, 180, columns: 5),
        grumo = new("grumo", 160, 160, columns: 9);

    static AnimalSheets()
    {
        foreach (FieldInfo field in typeof(Animals).GetFields())
        {
            if (field.GetValue(null) is not Animal animal) continue;
            animals.Add(field.Name, animal.Standing);
            moving.Add(field.Name, animal.Movement.ElementAt(2));
            heads.Add(field.Name, animal.Head);
        }
        foreach (Badge badge in Enum.GetValues<Badge>()) heads.Add($"Wolf, {badge}", new Wolf(Denim, badge).DrawHead);
        foreach (var (he, she) in Animals.Couples)
            couples.Add("", pen =>
            {
                he.Draw(pen);
                pen.At(he.Standing.Bounds.Right - she.Standing.Bounds.Left + 16, 0, 1, () => she.Draw(pen));
            });
        foreach (Grumo one in Animals.Grumos) grumo.Add(one.Badge.ToString(), one.Standing);
        foreach (Temper temper in Enum.GetValues<Temper>()) grumo.Add(temper.ToString(), (Animals.Grumo with { Temper = temper }).Standing);
        grumo.Add("Behind", (Animals.Grumo with { Behind = true }).Standing);
        foreach (Picture step in Animals.Grumo.Movement) grumo.Add("Walking", step);
    }
}
