namespace Brotevo;

// In these weeks the doctor shows what Kiro has found: pieces of an armour, one a week.

/// <summary>A laboratory with pictures that belong to single lines. What they show stands under "pictures" in week.json.</summary>
public abstract class PictureLaboratory : WeekLaboratory
{
    /// <summary>Takes the pictures of the week by their names there.</summary>
    public abstract void Hang(Func<string, SceneObject> picture);
}

public sealed class WeekThreeLaboratory : PictureLaboratory
{
    public SceneObject m_sandalias = null!, m_itens = null!;

    public override void Hang(Func<string, SceneObject> picture) => (m_sandalias, m_itens) = (picture("sandals"), picture("things"));

    protected override Standing StandingOfLast(int line) => line is 2 or 3 ? Standing.Bottom : Standing.Middle;

    protected override void ShowLastLine(int line)
    {
        m_sandalias.Active = line == 2;
        m_itens.Active = line == 3;
    }
}

public sealed class WeekFourLaboratory : PictureLaboratory
{
    public SceneObject m_jesusImage = null!, m_armorImage = null!, m_armorFoundImage = null!, m_allItensImage = null!, m_allItensWithFound = null!;

    public override void Hang(Func<string, SceneObject> picture)
    {
        (m_jesusImage, m_armorImage) = (picture("jesus"), picture("armour"));
        (m_armorFoundImage, m_allItensImage, m_allItensWithFound) = (picture("found"), picture("things"), picture("things and found"));
    }

    protected override Standing StandingOf(int line) => line is 2 or 10 ? Standing.Top : Standing.Middle;

    protected override Standing StandingOfLast(int line) => line switch { 1 or 3 => Standing.Bottom, 2 => Standing.Top, _ => Standing.Middle };

    protected override void ShowLine(int line)
    {
        m_jesusImage.Active = line == 2;
        m_armorImage.Active = line == 10;
    }

    protected override void ShowLastLine(int line)
    {
        m_armorFoundImage.Active = line == 1;
        m_allItensImage.Active = line == 2;
        m_allItensWithFound.Active = line == 3;
    }
}

/// <summary>Kiro has found the belt; three more weeks show it again.</summary>
public abstract class BeltLaboratory : PictureLaboratory
{
    public SceneObject m_cinturao = null!;

    public override void Hang(Func<string, SceneObject> picture) => m_cinturao = picture("belt");

    protected override void ShowLastLine(int line) => m_cinturao.Active = line == 1;
}

public sealed class WeekFiveLaboratory : BeltLaboratory
{
    public SceneObject m_itens = null!;

    public override void Hang(Func<string, SceneObject> picture)
    {
        base.Hang(picture);
        m_itens = picture("things");
    }

    protected override Standing StandingOfLast(int line) => line is 1 or 2 ? Standing.Top : Standing.Middle;

    protected override void ShowLastLine(int line)
    {
        base.ShowLastLine(line);
        m_itens.Active = line == 2;
    }
}

public sealed class WeekSixLaboratory : BeltLaboratory;

public sealed class WeekSevenLaboratory : BeltLaboratory;

public sealed class WeekEightLaboratory : BeltLaboratory;

public sealed class WeekNineLaboratory : WeekLaboratory
{
    protected override Standing StandingOfLast(int line) => Standing.Middle;
}
