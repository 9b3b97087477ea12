namespace Dravon.Services.Backend;

/// <summary>The fields of a request, in the order in which they are sent.</summary>
public sealed class FormFields : Dictionary<string, string>
{
    public FormFields With(string field, string value)
    {
        this[field] = value;
        return this;
    }

    /// <summary>An empty value is not sent at all.</summary>
    public FormFields IfSet(string field, string value) => value == "" ? this : With(field, value);
}

public readonly record struct LoginForm(string UserEmail, string Password)
{
    public bool IsValid => !ClientService.IsAnyEmpty(UserEmail, Password);

    public FormFields GetWWWForm() => new FormFields().With("email", UserEmail).With("senha", Password);

    public override string ToString() => nameof(LoginForm);           // a password must not get into a log by accident
}

public readonly record struct SignupForm(string FullName, string Username, string Email, string Password, string Phone, string PartnerCode)
{
    public SignupForm(string fullName, string email, string password, string phone, string partnerCode) : this(fullName, "", email, password, phone, partnerCode) { }

    public SignupForm(string userName, string password, string partnerCode) : this("", userName, "", password, "", partnerCode) { }

    public FormFields GetWWWForm() => new FormFields()
        .IfSet("username", Username).IfSet("fullname", FullName).IfSet("email", Email).With("password", Password)
        .IfSet("phone", Phone).IfSet("partnercode", PartnerCode.ToUpperInvariant());

    public override string ToString() => nameof(SignupForm);
}

public readonly record struct UpdateForm(string email, string userName, string phone, string partnerCode, string userId = "", string confirmPassword = "")
{
    public bool IsValid => !ClientService.IsAnyEmpty(userId) ? !ClientService.IsAnyEmpty(confirmPassword) : !ClientService.IsAnyEmpty(email);

    public FormFields GetWWWForm() => new FormFields()
        .IfSet("usercode", userId).IfSet("pass_conf", confirmPassword).IfSet("username", userName)
        .IfSet("email", email).IfSet("phone", phone).IfSet("partnerCode", partnerCode);

    public override string ToString() => nameof(UpdateForm);
}

public readonly record struct RegisterApple(string FullName, string Email, string Phone)
{
    public bool IsValid => !ClientService.IsAnyEmpty(FullName, Email, Phone) && ClientService.ValidatePhone(Phone);

    public FormFields GetWWWForm() => new FormFields().With("fullname", FullName).With("email", Email).With("phone", Phone);

    public override string ToString() => nameof(RegisterApple);
}

public readonly record struct AccountDeleteForm(string Email, string Password, bool PermanentDeletion)
{
    public bool IsValid => !ClientService.IsAnyEmpty(Email, Password);

    public FormFields GetWWWForm() => new FormFields().With("email", Email).With("password", Password).With("delete", PermanentDeletion ? "1" : "0");

    public override string ToString() => nameof(AccountDeleteForm);
}
