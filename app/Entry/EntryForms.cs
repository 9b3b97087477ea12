namespace Kelmo.App;

/// <summary>What a parent can open on the first screen. All but the languages are reached from the choices.</summary>
enum EntryForm { None, Choices, Login, SignUp, Password, Partner, Languages }

/// <summary>Shows one sheet at a time, and leads back the way that led there.</summary>
sealed class EntryForms : Component
{
    readonly SceneObject panels;
    readonly Dictionary<EntryForm, SceneObject> sheets = [];

    public EntryForms(SceneObject panels, EntryForm first)
    {
        this.panels = panels;
        First = first;
    }

    /// <summary>Open from the start.</summary>
    public EntryForm First { get; }

    public EntryForm Open => sheets.FirstOrDefault(sheet => sheet.Value.Active).Key;

    /// <summary>Something is written on the open sheet.</summary>
    public bool IsBegun => sheets.Any(sheet => sheet.Value.Active && sheet.Value is PaperForm { IsBegun: true });

    public void Add(EntryForm form, SceneObject sheet)
    {
        sheets[form] = sheet;
        panels.Add(sheet);
        sheet.Active = form == First;
    }

    public void Show(EntryForm form)
    {
        foreach (var (each, sheet) in sheets) sheet.Active = each == form;
    }

    public void Back() => Show(Open is EntryForm.Choices or EntryForm.Languages ? EntryForm.None : EntryForm.Choices);
}
