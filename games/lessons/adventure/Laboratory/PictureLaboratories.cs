namespace Brotevo;

// In these weeks the doctor shows what Kiro has found: pieces of an armour, one a week.

/// <summary>A laboratory with pictures that belong to single lines.</summary>
public abstract class PictureLaboratory : WeekLaboratory
{
    /// <summary>Shown during one line, hidden during all others.</summary>
    protected static void Only(SceneObject? picture, bool isShown)
    {
        if (picture is not null) picture.Active = isShown;
    }
}

public sealed class WeekThreeLaboratory : PictureLaboratory
{
    public SceneObject? m_sandalias, m_itens;

    protected override Standing StandingOfLast(int line) => line is 2 or 3 ? Standing.Bottom : Standing.Middle;

    protected override void ShowLastLine(int line)
    {
        Only(m_sandalias, line == 2);
        Only(m_itens, line == 3);
    }
}

public sealed class WeekFourLaboratory : PictureLaboratory
{
    public SceneObject? m_jesusImage, m_armorImage, m_armorFoundImage, m_allItensImage, m_allItensWithFound;

    protected override Standing StandingOf(int line) => line is 2 or 10 ? Standing.Top : Standing.Middle;

    protected override Standing StandingOfLast(int line) => line switch { 1 or 3 => Standing.Bottom, 2 => Standing.Top, _ => Standing.Middle };

    protected override void ShowLine(int line)
    {
        Only(m_jesusImage, line == 2);
        Only(m_armorImage, line == 10);
    }

    protected override void ShowLastLine(int line)
    {
        Only(m_armorFoundImage, line == 1);
        Only(m_allItensImage, line == 2);
        Only(m_allItensWithFound, line == 3);
    }
}

/// <summary>Kiro has found the belt; three more weeks show it again.</summary>
public abstract class BeltLaboratory : PictureLaboratory
{
    public SceneObject? m_cinturao, m_itens;

    protected override void ShowLastLine(int line) => Only(m_cinturao, line == 1);
}

public sealed class WeekFiveLaboratory : BeltLaboratory
{
    protected override Standing StandingOfLast(int line) => line is 1 or 2 ? Standing.Top : Standing.Middle;

    protected override void ShowLastLine(int line)
    {
        base.ShowLastLine(line);
        Only(m_itens, line == 2);
    }
}

public sealed class WeekSixLaboratory : BeltLaboratory;

public sealed class WeekSevenLaboratory : BeltLaboratory;

public sealed class WeekEightLaboratory : BeltLaboratory;

public sealed class WeekNineLaboratory : WeekLaboratory
{
    protected override Standing StandingOfLast(int line) => Standing.Middle;
}
